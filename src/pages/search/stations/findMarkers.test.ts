/*
 * Feeds `findMarkers` one answer with both kinds of place and checks the order, the types and the
 * copied coordinates of the result.
 */
import { connectGateway } from '../../../../gateway/createGateway';

import { findMarkers } from './findMarkers';

test('stations come before card points, and what lies nowhere is left out', async () => {
  const gateway = connectGateway();
  const place = { gCJ02Lng: '120.1', gCJ02Lat: 30.1 };
  // Card points stand first in the answer, so the expected order can't come from the answer
  // itself. 新站 has no coordinates and must drop out.
  gateway.next('/nextbus/nextbus/v2/getNearLineByQuery', {
    data: {
      ykts: [{ yktName: '充值点', ...place }],
      stations: [{ stationName: '新站' }, { stationName: '东站', stationZhpid: 'Z1', ...place }],
    },
  });
  expect(await findMarkers({ lng: 120, lat: 30 })).toMatchObject([
    { type: '1', name: '东站', stationZhpid: 'Z1', lng: '120.1', lat: 30.1 },
    { type: '2', name: '充值点', lng: '120.1', lat: 30.1 },
  ]);
});
