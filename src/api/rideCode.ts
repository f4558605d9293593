/** A code that a bus scans. */
export interface RideCode {
  /** The payload as hexadecimal text. */
  qrcode: string;
  /** Tickets are valid from and until. */
  startTime?: string | null;
  endTime?: string | null;
}
