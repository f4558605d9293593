import type { OfflineTakeCode } from '@/api/missionRecords';
import { noticeOfText } from '@/missions/pickUp';
import { s } from '@/utils/scaleSize';

import { OfflinePrizeCodeModal } from '../../kit/dialogs/OfflinePrizeCodeModal';

/** A pick-up code with its name and notes alone, whatever has become of the gift. */
export const PlainCodeModal = (props: { code: OfflineTakeCode; onClose: () => void }) => (
  <OfflinePrizeCodeModal
    {...props}
    title={null}
    size={s(156)}
    noticeOf={noticeOfText}
    footer={null}
    closeMark={false}
    backdropCloses
  />
);
