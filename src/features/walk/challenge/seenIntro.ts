/** Holds "true" once the member has left the introduction of a challenge. */
export const WALK_HAS_SEEN_COLLECTIVE_CHALLENGE_INTRO_KEY = (challengeCode: string) =>
  `WALK_HAS_SEEN_COLLECTIVE_CHALLENGE_INTRO_${challengeCode}`
