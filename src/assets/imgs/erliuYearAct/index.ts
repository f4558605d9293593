/*
 * Builds the addresses of hosted pictures, all from one folder. The cards fu1 to fu5 each come in
 * two forms, such as fu1_card and fu1_h_card.
 */
import { remote } from '../pictures';

/**
 * Takes the file name with its extension: 'dbj.png' becomes bus_act/erliuYearAct/dbj.png below the
 * image root.
 */
const picture = (file: string) => remote(`bus_act/erliuYearAct/${file}`);

export const erliuYearAct = {
  dbj: picture('dbj.png'),
  cc_fs: picture('cc_fs.png'),
  qd_fs: picture('qd_fs.png'),
  fx_fs: picture('fx_fs.png'),
  yq_fs: picture('yq_fs.png'),
  fu1_card: picture('fu1_card.png'),
  fu2_card: picture('fu2_card.png'),
  fu3_card: picture('fu3_card.png'),
  fu4_card: picture('fu4_card.png'),
  fu5_card: picture('fu5_card.png'),
  fu1_h_card: picture('fu1_h_card.png'),
  fu2_h_card: picture('fu2_h_card.png'),
  fu3_h_card: picture('fu3_h_card.png'),
  fu4_h_card: picture('fu4_h_card.png'),
  fu5_h_card: picture('fu5_h_card.png'),
  wfhb: picture('wfhb.png'),
  share_bg: picture('share_bg.png'),
};
