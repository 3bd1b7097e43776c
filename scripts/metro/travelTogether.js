const { basename } = require('node:path')

/**
 * Each request costs a slow device more than a few kilobytes do. So what the app asks for at the same moment
 * is made to need each other, and `planFiles` then hands it out as one file.
 * @param {Map<number, {path: string, needs: number[], lazy: number[]}>} modules changed in place
 * @param {ReturnType<typeof import('./readStart').readStart>} countries
 */
function travelTogether(modules, countries) {
  const ids = new Map([...modules].map(([id, { path }]) => [path, id]))
  const texts = new Map()

  for (const file of new Set(countries.flatMap(({ features }) => features.map((feature) => feature.file)))) {
    const mounts = countries.flatMap((country) =>
      country.features
        .filter((feature) => feature.file === file)
        .map((feature) => ({ ...country, ...feature })),
    )
    const moment = mounts.map(({ folder, textsLoad }) => `${folder} ${textsLoad}`).join()
    // The first screens are there before any other of a member's, so it costs those nothing to need them.
    const [{ isForMembersOnly, firstScreens }] = mounts
    const before =
      mounts.length === 1 && isForMembersOnly ? firstScreens.flatMap((path) => ids.get(path) ?? []) : []

    for (const id of modules.get(ids.get(file))?.lazy ?? []) {
      const { path, needs } = modules.get(id)
      if (!path.endsWith('.json')) {
        needs.push(...before)
        continue
      }
      const key = `${moment} ${basename(path)}`
      texts.set(key, [...(texts.get(key) ?? []), id])
    }
  }
  for (const group of texts.values()) for (const id of group) modules.get(id).needs.push(...group)
}

module.exports = { travelTogether }
