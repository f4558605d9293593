/*
 * Plays rounds of position, rides and statuses through the real campaign rules, with only the
 * loaders mocked. play feeds each round to the plan's survey and carries the findings on, as the
 * feed would; offers then asks standing, mayLight and evidenceFor which missions are open and what
 * they would send. Later tests cover new statuses judged by old findings, the decision line, and
 * the invitation summary that a load takes over from the one before.
 */
import type { RideSummary } from '@/api/missionRecords';

import { loadGroups } from '../../kit/loadGroups';
import { loadRides } from '../../kit/rides';

import { decisionLine, evidenceFor, mayLight } from './decisions';
import * as stationCampaigns from './stationCampaigns';
import {
  standing,
  stationPlan,
  type Findings,
  type StationRules,
  type StationGroups,
} from './stationPlan';

// Automocked, so loadGroups yields undefined until a test queues an answer. Only the plan's load
// calls it; the survey tests pass their data in directly.
jest.mock('../../kit/loadGroups');
// Replaces loadRides alone. Everything else in the module stays real.
jest.mock('../../kit/rides', () => ({
  ...jest.requireActual('../../kit/rides'),
  loadRides: jest.fn(),
}));

/**
 * A plain copy of the module's exports, which lets the tests pick a campaign by name and gives
 * Name its keys.
 */
const campaigns = { ...stationCampaigns };
type Name = keyof typeof campaigns;

/**
 * Holds a comma itself and is expected whole in the evidence: after "a,b" the ride mission's
 * evidence reads 0_a,b, followed by this string.
 */
const RIDE = '12路,2025-05-02 08:00:00';
/**
 * The longitude of a round that names none. It matches none of the places at 1 to 4.
 */
const FAR = 99;

/** A round. Missions 1 to 4 lie on the longitudes 1 to 4, and the last is the special one. */
interface Round {
  /** The rider's longitude; null for a failed fix. */
  at?: number | null;
  /** Null for a failed call. */
  rides?: RideSummary | null;
  lit?: number[];
  /**
   * Marks mission 1 alone as done today; the expectations show that this uses up the day for the
   * other missions as well.
   */
  isSpent?: boolean;
  recorded?: number[];
  withoutPoints?: number;
  /**
   * Wins over lit, recorded and isSpent, since the list of entries is then empty.
   */
  hasNoEntries?: boolean;
}

const IDS = [1, 2, 3, 4];
/**
 * Moves a campaign's special mission to id 4, the last of IDS. A campaign without one keeps its
 * undefined, because && stops there.
 */
const rulesOf = (name: Name): StationRules => ({
  ...campaigns[name],
  special: campaigns[name].special && 4,
});

function dataOf({
  lit = [],
  recorded = [],
  isSpent,
  withoutPoints,
  hasNoEntries,
}: Round): StationGroups {
  // Points are written longitude first: mission 2 gets "2_30", which is where a round with at: 2
  // stands. The evidence turns this round, as in "1_30_2".
  const missionList = IDS.map((missionId) => ({
    missionId,
    missionGroupCode: 1,
    customObj: JSON.stringify(
      missionId === withoutPoints ? {} : { xys: `${missionId}_30`, about: 100 },
    ),
  }));
  const entries = IDS.map((missionId) => ({
    missionId,
    missionGroupCode: 1,
    runStatus: lit.includes(missionId) ? 3 : 0,
    todayDoFlag: isSpent && missionId === 1,
    userMissionId: recorded.includes(missionId) ? 500 : null,
  }));
  // The period encloses the time in RIDE, so that ride falls within the campaign.
  const group = {
    missionList,
    actStartTime: '2025-05-01 00:00:00',
    actEndTime: '2025-05-05 00:00:00',
  };
  return { places: { group, status: { userMissionStList: hasNoEntries ? [] : entries } } };
}

/**
 * Runs the rounds in order, each one's findings being the next one's held. Without rounds the
 * result is undefined, as on a page that has not been surveyed yet.
 */
async function play(name: Name, rounds: Round[]): Promise<Findings | undefined> {
  let held: Findings | undefined;
  for (const round of rounds) {
    // Defaults apply to undefined only. A round that leaves out at is far away and has its fix,
    // while null gets through and means failure; likewise {} is a successful answer without rides.
    const { at = FAR, rides = {} } = round;
    jest.mocked(loadRides).mockResolvedValue(rides ?? undefined);
    const locate = async () => (at === null ? undefined : { latitude: 30, longitude: at });
    // A plan whose evidence is "none" has no survey, so the optional call leaves held undefined.
    held = await stationPlan(rulesOf(name)).survey?.({
      data: dataOf(round),
      isFresh: true,
      held,
      locate,
    });
  }
  return held;
}

/** The missions whose button is active, with what it would send. */
function offers(name: Name, round: Round, found: Findings | undefined) {
  // The same rules must serve the survey and this step, or the special id would differ between
  // them.
  const rules = rulesOf(name);
  const { situation, decision } = standing(rules, dataOf(round), found);
  const open = IDS.filter((id) => mayLight(id, decision, situation, rules.lightsByRecord));
  // Maps each open mission to its evidence. A mission that is missing from the object is closed,
  // while one with an empty string is open and sends no proof.
  return Object.fromEntries(open.map((id) => [id, evidenceFor(id, decision, situation)]));
}

const all = (evidence: string) => ({ 1: evidence, 2: evidence, 3: evidence, 4: evidence });
const daily = { 1: '', 2: '', 3: '' };
/**
 * Accepts any string, as these rows only care that the special mission is open.
 */
const special = { 4: expect.any(String) };

// Each row gives the rounds and the exact set of open missions after the last one. Take labour
// with [{}, { at: null }]: the second survey has no fix, so it loads no rides and returns the old
// fix alone; standing then finds no rides and falls back to UNDECIDED, which closes all.
test.each<[Name, string, Round[], object]>([
  [
    'eightBridge',
    'a ride opens all',
    [{ at: 2, rides: { consDetail: ['a,b', RIDE] } }],
    all(`0_a,b,${RIDE}`),
  ],
  [
    'eightBridge',
    'a place opens itself and the special one',
    [{ at: 2 }],
    { 2: '1_30_2', 4: '1_30_2' },
  ],
  ['eightBridge', 'the last place is like any other', [{ at: 4 }], { 4: '1_30_4' }],
  ['eightBridge', 'the walk ends without points', [{ at: 3, withoutPoints: 2 }], daily],
  [
    'eightBridge',
    'any ride opens the special one',
    [{ isSpent: true, rides: { consDetailAll: RIDE } }],
    { 4: `2_${RIDE}` },
  ],
  ['eightBridge', 'a failed fix changes nothing', [{}, { at: null }], daily],
  ['begonia', 'the last place opens all', [{ at: 4, isSpent: true }], all('3_30_4')],
  [
    'begonia',
    'an own ride counts for nothing',
    [{ isSpent: true, rides: { consDetail: RIDE } }],
    {},
  ],
  ['begonia', 'the special one stays open', [{ at: 1 }, { isSpent: true }], { 4: '2_' }],
  ['begonia', 'no entries, no day', [{ hasNoEntries: true }], {}],
  ['labour', 'the day opens the special one, too', [{}], { ...daily, ...special }],
  ['labour', 'the special one is decided anew', [{ at: 1 }, { isSpent: true }], {}],
  [
    'labour',
    'a ride in the mini program',
    [{ isSpent: true, rides: { consDetailWxAll: RIDE } }],
    special,
  ],
  ['labour', 'a failed fix closes all', [{}, { at: null }], {}],
  ['labour', 'failed rides close all', [{}, { rides: null }], {}],
  [
    'labour',
    'the walk goes past lit places',
    [{ at: 2, lit: [1, 4], isSpent: true }],
    { 2: '1_30_2', ...special },
  ],
  ['clockIn520', 'the walk ends at a lit place', [{ at: 2, lit: [1, 4], isSpent: true }], {}],
  [
    'clockIn520',
    'but not before the special one is lit',
    [{ at: 2, lit: [1] }],
    { 2: '1_30_2', ...special },
  ],
  ['dragonBoat', 'decides without a fix', [{ at: null }], { ...daily, ...special }],
  ['dragonBoat', 'by the last one', [{ at: 2 }, { at: null }], { 2: '1_30_2', ...special }],
  ['razodeCar', 'the day opens all', [{}], all('')],
  ['razodeCar', 'after it, records do', [{ isSpent: true, recorded: [3] }], { 3: '' }],
  ['razodeCar', 'no entries, no day', [{ hasNoEntries: true }], {}],
  ['clockRazode', 'only records count', [{ recorded: [2] }], { 2: '' }],
])('%s: %s', async (name, _, rounds, expected) => {
  // The last round's statuses are judged with the findings of all rounds. The non-null assertion
  // holds because every row has at least one round.
  expect(offers(name, rounds.at(-1)!, await play(name, rounds))).toEqual(expected);
});

// The spent statuses are never surveyed here; they meet the findings of an earlier round in
// standing. With the fix at 2 mission 2 stays open by its place, but from far away the spent day
// leaves nothing.
test('until a round has its fix, new statuses are judged by the last one', async () => {
  expect(offers('labour', { isSpent: true }, await play('labour', [{ at: 2 }]))).toHaveProperty(
    '2',
    '1_30_2',
  );
  expect(offers('labour', { isSpent: true }, await play('labour', [{}]))).toEqual({});
});

// Rows without rounds show the state before any survey: dragonBoat already has its default point,
// and clockRazode has already decided, since it needs no evidence. The part after the slash is the
// fix, longitude first.
test.each<[Name, Round[], string]>([
  ['begonia', [], '0/false-/-'],
  ['begonia', [{ at: 2 }], '2/true-/2-30'],
  ['dragonBoat', [], '0/false-/116.383331-39.916668'],
  ['dragonBoat', [{}], '3/true-1/99-30'],
  ['dragonBoat', [{ rides: { consDetailWxAll: RIDE } }], '3/true-/99-30'],
  ['clockRazode', [], '4/false-/116.383331-39.916668'],
])('the decision line of %s after %j is %s', async (name, rounds, line) => {
  const { decision, situation } = standing(rulesOf(name), dataOf({}), await play(name, rounds));
  expect(decisionLine(decision, situation.fix)).toBe(line);
});

describe('the invitations of a later load', () => {
  // Two missions of one invitation group. The second, step, is the one expected in the summary.
  const [reward, step] = [1, 2].map((missionId) => ({ missionId, missionGroupCode: 10 }));
  const group = { missionList: [reward!, step!] };
  const status = { userMissionStList: group.missionList.map((one) => ({ ...one, runStatus: 1 })) };
  const previous = { step, chances: 1 };

  // Missing lists say nothing about the invitations, so the held summary survives. Empty lists are
  // an answer, and the chances drop to 0.
  test.each([
    ['without missions keep the summary', { group: {}, status }, previous],
    ['without entries keep it', { group, status: {} }, previous],
    ['with empty lists replace it', { group, status: { userMissionStList: [] } }, { chances: 0 }],
  ])('%s', async (_, later, summary) => {
    const { load } = stationPlan(campaigns.eightBridge);
    const { places } = dataOf({});
    // The two answers are used up in the order they are queued, so the full group must come before
    // the later one.
    jest.mocked(loadGroups).mockResolvedValueOnce([places, { group, status }]);
    jest.mocked(loadGroups).mockResolvedValueOnce([places, later]);
    const held = await load({ cause: 'opening' });
    // The second group is the later one in every case; only the summary may come from held.
    expect(await load({ cause: 'tick', held })).toMatchObject({ second: later, summary });
  });
});
