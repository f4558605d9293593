import { routerHelper } from '@/app/navigation/routerHelper';
import { MyHeader } from '@/components/MyHeader';

import { HeaderAction } from './HeaderAction';
import type { OfficerParams } from './records/SafetyOfficerCodeRecordPage';

/** Over a safety officer's screens, with the way to the sign-ins. */
export const OfficerHeader = ({ safetyEmployVo }: OfficerParams) => (
  <MyHeader
    title="安全员签到码"
    rightView={
      <HeaderAction
        label="签到记录"
        onPress={() =>
          routerHelper.navigate({ name: 'SafetyOfficerCodeRecordPage', params: { safetyEmployVo } })
        }
      />
    }
  />
);
