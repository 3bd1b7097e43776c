import { leagueTarget } from './leagueTarget'

const league = (players: number) => ({ entries: Array.from({ length: players }, () => ({}) as never) })
const agreed = { hasGivenConsentForWalkingLeaderboard: true }

test.each([
  ['no consent, whatever the league', {}, league(7), { minCompetitors: 5 }, 'Consent'],
  ['no player yet', undefined, league(7), { minCompetitors: 5 }, 'Consent'],
  ['one player is missing', agreed, league(4), { minCompetitors: 5 }, 'Invite'],
  ['no league at all', agreed, undefined, { minCompetitors: 5 }, 'Invite'],
  ['just enough players', agreed, league(5), { minCompetitors: 5 }, ''],
  ['nobody is needed', agreed, league(0), {}, ''],
])('%s', (_, player, leaderboard, eligibility, page) => {
  expect(leagueTarget({ player, leaderboard, eligibility })).toBe(`WalkingChallengeLeaderboard${page}Screen`)
})
