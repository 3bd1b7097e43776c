/** How much a lazy import may fetch without needing it, for the sake of fewer files (characters of source). */
const SPARE = 30_000

function reach(modules, start) {
  const found = new Set([start])
  for (const id of found) for (const need of modules.get(id).needs) found.add(need)
  return found
}

/** For each lazy import, the modules that are there whichever way the app came to it. */
function alreadyLoaded(modules, entry, inEntry) {
  const before = new Map()
  const waiting = new Set([entry])
  for (const loaded of waiting) {
    waiting.delete(loaded)
    const known = before.get(loaded) ?? inEntry
    const added = [...reach(modules, loaded)].filter((id) => loaded === entry || !known.has(id))
    const after = new Set([...known, ...added])
    for (const target of new Set(added.flatMap((id) => modules.get(id).lazy))) {
      if (inEntry.has(target)) continue
      const earlier = before.get(target)
      const common = earlier ? new Set([...earlier].filter((id) => after.has(id))) : after
      if (common.size === earlier?.size) continue
      before.set(target, common)
      waiting.add(target)
    }
  }
  return before
}

/** Modules that exactly the same imports need. */
function groupByUsers(modules, before) {
  const usersOf = new Map()
  for (const [target, known] of before)
    for (const id of reach(modules, target)) {
      if (known.has(id)) continue
      if (!usersOf.has(id)) usersOf.set(id, [])
      usersOf.get(id).push(target)
    }
  const groups = new Map()
  for (const [id, users] of usersOf) {
    const key = users.join()
    if (!groups.has(key)) groups.set(key, { users: new Set(users), ids: [], size: 0 })
    groups.get(key).ids.push(id)
    groups.get(key).size += modules.get(id).size
  }
  return [...groups.values()]
}

/** Who would fetch how much in vain if the two were one file. */
const wasteOfJoining = (a, b) => [
  ...[...a.users].filter((user) => !b.users.has(user)).map((user) => [user, b.size]),
  ...[...b.users].filter((user) => !a.users.has(user)).map((user) => [user, a.size]),
]

function joinSmall(groups) {
  const wasted = new Map()
  const files = []
  for (const group of groups.filter(({ users }) => users.size > 1).sort((a, b) => a.size - b.size)) {
    const [best] = files
      .filter((file) => [...group.users].some((user) => file.users.has(user)))
      .map((file) => ({ file, waste: wasteOfJoining(file, group) }))
      .filter(({ waste }) => waste.every(([user, size]) => (wasted.get(user) ?? 0) + size <= SPARE))
      .map((option) => ({ ...option, total: option.waste.reduce((sum, [, size]) => sum + size, 0) }))
      .sort((a, b) => a.total - b.total)
    if (!best) {
      files.push(group)
      continue
    }
    for (const [user, size] of best.waste) wasted.set(user, (wasted.get(user) ?? 0) + size)
    for (const user of group.users) best.file.users.add(user)
    best.file.ids.push(...group.ids)
    best.file.size += group.size
  }
  return [...files, ...groups.filter(({ users }) => users.size === 1)]
}

/**
 * Hands out all modules that the entry doesn't hold, each to one file.
 * @param {Map<number, {size: number, needs: number[], lazy: number[]}>} modules
 * @param {number} entry
 * @returns {{users: Set<number>, ids: number[]}[]} the files, each with the lazy imports that load it
 */
function planFiles(modules, entry) {
  return joinSmall(groupByUsers(modules, alreadyLoaded(modules, entry, reach(modules, entry))))
}

module.exports = { planFiles }
