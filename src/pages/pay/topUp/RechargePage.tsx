/*
 * Offers the top-up with three pay apps, Douyin first.
 */
import { TopUpScreen } from './TopUpScreen';

export const RechargePage = () => <TopUpScreen apps={['douyin', 'alipay', 'wechat']} />;
