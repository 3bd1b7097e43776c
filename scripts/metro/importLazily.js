// What import() calls in the browser's production build. Expo's own version runs a module as soon as it is
// defined; with shared files that can be before all that it needs has arrived, and the failure would stick.
module.exports = async function importLazily(id, metroPaths) {
  const table = globalThis.__lazyFiles
  const files = table
    ? table.needs[id]?.map((index) => table.folder + table.names[index])
    : [metroPaths?.[id]]
  const load = globalThis[`${globalThis.__METRO_GLOBAL_PREFIX__ ?? ''}__loadBundleAsync`]
  await Promise.all((files ?? []).filter(Boolean).map((file) => load(file)))
  return require.importAll(id)
}
