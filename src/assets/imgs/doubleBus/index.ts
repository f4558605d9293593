/*
 * Joins packaged pictures and hosted ones in a single group. The value types differ: a packaged
 * entry is a number that an Image takes as its source directly, a hosted one is a string that has
 * to go in as a uri.
 */
import { packaged, remote } from '../pictures';

/**
 * Adds folder and extension itself: 'qd_t1' becomes bus/doubleBus/qd_t1.png, so pass the bare
 * name. The key bj reads actBG, not a file of its own name.
 */
const hosted = (name: string) => remote(`bus/doubleBus/${name}.png`);

export const doubleBus = {
  ...packaged({
    title: require('./title.png'),
    base_bj: require('./base_bj.png'),
    qgm_btn: require('./qgm_btn.png'),
    ygm_btn: require('./ygm_btn.png'),
    bus_bj: require('./bus_bj.png'),
    rule_title: require('./rule_title.png'),
    dot: require('./dot.png'),
    dot_disable: require('./dot_disable.png'),
    sel_icon: require('./sel_icon.png'),
    zfb_icon: require('./zfb_icon.png'),
    wx_icon: require('./wx_icon.png'),
    close: require('./close.png'),
    reward_bg: require('./reward_bg.png'),
    myPrize_bj: require('./myPrize_bj.png'),
    cyhd: require('./cyhd.png'),
    title_bj: require('./title_bj.png'),
    slide_up: require('./slide_up.png'),
    people: require('./people.png'),
    bridge: require('./bridge.png'),
    progress_title: require('./progress_title.png'),
  }),
  bj: hosted('actBG'),
  qd_bj: hosted('qd_bj'),
  qd_t1: hosted('qd_t1'),
  qd_t2: hosted('qd_t2'),
  qd_t3: hosted('qd_t3'),
  qd_t4: hosted('qd_t4'),
  qd_t5: hosted('qd_t5'),
  qd_t6: hosted('qd_t6'),
};
