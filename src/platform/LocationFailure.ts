/** The code of a fix that the rider has not permitted. */
const NOT_PERMITTED = 12;

/** Why there is no position; the message is for the rider. */
export class LocationFailure extends Error {
  constructor(readonly code = 0) {
    super(code === NOT_PERMITTED ? '定位失败，请开启手机中的定位权限' : '定位失败');
    this.name = 'LocationFailure';
  }

  static notPermitted = () => new LocationFailure(NOT_PERMITTED);
}
