// What import() calls in the browser's production build. Expo's own version runs a module as soon as it is
// defined; with shared files that can be before all that it needs has arrived, and the failure would stick.

/** The files that are there or on their way, by their place in the table. */
const asked = new Map()

const load = (address) => globalThis[`${globalThis.__METRO_GLOBAL_PREFIX__ ?? ''}__loadBundleAsync`](address)

function ask(address, indexes) {
  const arrival = load(address)
  for (const index of indexes) asked.set(index, arrival)
  // A file that didn't come is asked for again by the next import.
  arrival.catch(() => indexes.forEach((index) => asked.delete(index)))
}

function loadFiles({ folder, names, needs, packs }, id) {
  const isMissing = (index) => !asked.has(index)
  const pack = packs.find(({ users }) => users.includes(id))
  const missing = pack?.files.filter(isMissing)
  if (pack && missing.length > pack.files.length / 2) ask(folder + pack.name, missing)

  const files = needs[id] ?? []
  for (const index of files.filter(isMissing)) ask(folder + names[index], [index])
  return Promise.all(files.map((index) => asked.get(index)))
}

module.exports = async function importLazily(id, metroPaths) {
  if (globalThis.__lazyFiles) await loadFiles(globalThis.__lazyFiles, id)
  else if (metroPaths?.[id]) await load(metroPaths[id])
  return require.importAll(id)
}
