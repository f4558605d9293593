import { wholeAddress } from '../../wholeAddress';
import type { GroupData } from '../GroupData';

/** The home tab offers its page to those on the staff's list. */
export const staffQuestionnaire: GroupData = {
  groupCode: 77,
  groupName: '问卷收集',
  settings: wholeAddress('/pages/questionnaire/staff'),
  missions: [],
};
