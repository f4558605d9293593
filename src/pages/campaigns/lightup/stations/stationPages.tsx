import {
  begonia,
  clockIn520,
  clockRazode,
  dragonBoat,
  eightBridge,
  labour,
  razodeCar,
} from './stationCampaigns';
import { StationsScreen } from './StationsScreen';

export const EightBridge = () => <StationsScreen campaign={eightBridge} />;
export const BegoniaPage = () => <StationsScreen campaign={begonia} />;
export const LabourPage = () => <StationsScreen campaign={labour} />;
export const ClockIn520Page = () => <StationsScreen campaign={clockIn520} />;
export const DragonBoatPage = () => <StationsScreen campaign={dragonBoat} />;
export const RazodeCarPage = () => <StationsScreen campaign={razodeCar} />;
export const ClockRazodePage = () => <StationsScreen campaign={clockRazode} />;
