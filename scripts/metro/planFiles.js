const { basename, dirname } = require('node:path')

const TEXTS = /[\\/]texts[\\/]\w\w\.json$/

const union = (...sets) => new Set(sets.flatMap((set) => [...set]))

/** These and all that they need, which a browser must have before any of them can run. */
function reach(modules, ids) {
  const found = new Set(ids)
  for (const id of found) for (const need of modules.get(id).needs) found.add(need)
  return found
}

/** All that a country's app can ask for later. */
function laterImports(modules, entry, app, apps) {
  const found = new Set([entry, app])
  const targets = new Set()
  for (const id of found) {
    const { needs, lazy } = modules.get(id)
    const own = lazy.filter((target) => !apps.includes(target) && !TEXTS.test(target))
    for (const target of own) targets.add(target)
    for (const next of [...needs, ...own]) found.add(next)
  }
  return targets
}

/**
 * For each module, the countries that need it when they start signed out or in, those that need it soon afterwards,
 * and what needs it later.
 */
function findUses(modules, entry, countries) {
  const uses = new Map()
  function add(ids, moment, user) {
    for (const id of ids) {
      if (!uses.has(id)) uses.set(id, { out: new Set(), in: new Set(), soon: new Set(), later: new Set() })
      uses.get(id)[moment].add(user)
    }
  }
  const apps = countries.map(({ app }) => app)
  for (const { folder, app, firstScreens, preloaded, unseen, signedOutScreens } of countries) {
    const out = reach(modules, [entry, app, ...signedOutScreens])
    const member = reach(modules, [entry, app, ...firstScreens, ...preloaded])
    add(out, 'out', folder)
    add(member, 'in', folder)
    add(reach(modules, unseen), 'soon', folder)
    for (const target of laterImports(modules, entry, app, apps)) {
      const missing = [...reach(modules, [target])].filter((id) => !out.has(id) && !member.has(id))
      add(missing, 'later', target)
    }
  }
  return uses
}

const some = (countries) => (countries.size > 1 ? 'several' : [...countries].join())

/** The folder of our own code that holds a module: "fr-mobile", or three deep "fr-mobile/dashboard/health". */
function folderOf(path, depth) {
  const [, own] = path.match(/^(?!.*node_modules).*[\\/]src[\\/](.+)/) ?? []
  return own?.split(/[\\/]/, depth).join('/') ?? path
}

/** Each file costs a request, so what several pages need travels by their features, and then by the apps of those. */
function sharedLater(pages) {
  const features = new Set(pages.map((page) => folderOf(page, 3)))
  const folders = features.size > 3 ? new Set(pages.map((page) => folderOf(page, 1))) : features
  return [...folders].sort().join()
}

/**
 * The file of a module with these uses. What a module needs has all of its uses and maybe more, and more uses
 * never lead back to an earlier file. So no two files import each other, which would run them in a wrong order.
 */
function fileFor({ out, in: member, soon, later }) {
  const countries = union(out, member)
  // Every start fetches these once its screens stand, so they come as one.
  if (!countries.size && soon.size) return `soon: ${some(soon)}`
  if (!countries.size && later.size > 1) return `later, shared: ${sharedLater([...later])}`
  if (!countries.size) return `later: ${[...later].join()}`
  if (out.size && member.size > 1) return 'start'
  const isForOthersLater = countries.size === 1 && later.size > 0
  return `out: ${some(out)}, in: ${some(member)}${isForOthersLater ? ', others later' : ''}`
}

/** Texts of one language that features load at the same moment travel together. */
function textsFile(path, mounts) {
  const moment = ['always', 'first', 'later'].find((name) =>
    mounts.some(({ textsLoad }) => textsLoad === name),
  )
  return `texts: ${basename(path)}, ${some(new Set(mounts.map(({ folder }) => folder)))}, ${moment}`
}

/**
 * Hands each module to one file, by the moments at which the app needs it.
 * @param {Map<string, {needs: string[], lazy: string[]}>} modules
 * @param {ReturnType<typeof import('./readStart').readStart>} countries
 * @returns {Map<string, string>} the name of each module's file
 */
function planFiles(modules, entry, countries) {
  const files = new Map([...findUses(modules, entry, countries)].map(([id, uses]) => [id, fileFor(uses)]))
  const mounts = countries.flatMap(({ folder, features }) =>
    features.map((feature) => ({ folder, ...feature })),
  )
  for (const path of modules.keys()) {
    const mountsOf = mounts.filter(({ file }) => TEXTS.test(path) && dirname(file) === dirname(dirname(path)))
    if (mountsOf.length) files.set(path, textsFile(path, mountsOf))
  }
  return files
}

module.exports = { planFiles, reach }
