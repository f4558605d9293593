import { TopUpScreen } from '@/pages/pay/topUp/TopUpScreen';

/** The family's cards draw on the rider's own wallet. */
export const NursingRechargePage = () => <TopUpScreen apps={['alipay', 'wechat']} />;
