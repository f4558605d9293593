/** A message as the push SDK hands it over. */
export interface PushMessage {
  type?: 'cid' | 'payload' | 'notificationArrived' | 'notificationClicked';
  /** With "cid": where the server reaches this phone. */
  cid?: string;
  /** With "payload": JSON text of what the message is about. */
  payload?: string;
}
