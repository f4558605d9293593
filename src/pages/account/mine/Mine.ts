import type { Binding } from '@/api/invitations';
import type { DriverRecord, SafetyOfficerRecord } from '@/api/userRecord';

/** What the tab shows of a rider beside the stored record. */
export interface Mine {
  /** The token of the session that all of it belongs to. */
  session: string | null;
  /** Nothing before the server has told. */
  points?: number;
  maySignIn: boolean;
  /** HTML. Nothing before the server has told. */
  rules?: string;
  /** A ride waits to be rated. */
  ratingDue: boolean;
  invitation?: Binding;
  /** Address of the rider's badge. */
  badge?: string;
  /** May reserve the staff's gifts; may shop in the staff's mall. */
  hasStaffCare: boolean;
  hasStaffMall: boolean;
  driver?: DriverRecord | null;
  safetyOfficer?: SafetyOfficerRecord | null;
}

/** Of a phone on which nobody is logged in. */
export const nobody: Mine = {
  session: null,
  maySignIn: true,
  ratingDue: false,
  hasStaffCare: false,
  hasStaffMall: false,
};
