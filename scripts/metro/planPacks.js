/**
 * What a country shares with some of the others lies in many small files, and each request costs a slow device
 * more than its bytes do. So each step of a start also gets a pack: a copy of all its files in one.
 * @param {number[][]} steps the lazy imports of each step of one country's start, in their order
 * @param {Record<number, number[]>} needs the files of each lazy import
 * @returns {{users: number[], files: number[]}[]}
 */
function planPacks(steps, needs) {
  const earlier = new Set()
  return steps
    .map((users) => {
      const files = [...new Set(users.flatMap((user) => needs[user] ?? []))].filter(
        (file) => !earlier.has(file),
      )
      for (const file of files) earlier.add(file)
      return { users, files }
    })
    .filter(({ files }) => files.length > 1)
}

module.exports = { planPacks }
