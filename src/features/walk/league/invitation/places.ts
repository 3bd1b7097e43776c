/**
 * Who stands where while the league waits, the middle first. The middle is free when one player is missing: it is
 * for whoever comes next. With more missing, the players fill the middle, and the free places stand outside.
 */
export function placesOf<Entry>(entries: readonly Entry[], minCompetitors: number): (Entry | undefined)[] {
  const inOrder = entries.length === minCompetitors - 1 ? [undefined, ...entries] : entries
  return Array.from({ length: Math.max(minCompetitors, 0) }, (_, place) => inOrder[place])
}
