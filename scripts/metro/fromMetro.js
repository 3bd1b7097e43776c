const { join, sep } = require('node:path')

const SOURCES = join(__dirname, '../../src') + sep
/**
 * Packages that do nothing when they are loaded but don't say so. And Expo's own loader, for which importFile.js
 * stands in: while it is there, its `eval` keeps every name of the app's first file as long as it was written.
 */
const QUIET =
  /node_modules[\\/](@react-navigation|react-native-screens|@shopify[\\/]flash-list|expo[\\/]src[\\/]async-require)[\\/]/
/** What Metro adds to an import() for its own way of loading. */
const HELPER = /, require\("expo\/internal\/async-require-module"\)/g
/** JSON and the addresses of assets come wrapped in Metro's own form. */
const VALUE = /^__d\(function ?\([^)]*\) \{\s*module\.exports = ([^]*?);?\s*\}\);\s*$/

function sourceOf({ path, output: [{ data }] }) {
  if (data.reconcile) return data.code.replace(HELPER, '')
  const value = VALUE.exec(data.code)?.[1]
  if (!value)
    throw new Error(`Metro gave ${path} a form that scripts/metro/fromMetro.js doesn't know: teach it there.`)
  return `module.exports=${value}`
}

/** Whether a module must run though nothing of it is used. Of ours, only what is imported as `import './x'` must. */
function mustRun(path, name, importer) {
  if (path.startsWith(SOURCES)) return importer.includes(`import '${name}'`)
  return QUIET.test(path) ? false : undefined
}

/** The plugin that gives Rolldown the modules as Metro has found and compiled them. */
function fromMetro(entry, modules) {
  const sources = new Map([...modules].map(([id, module]) => [id, sourceOf(module)]))
  const runtime = `import ${JSON.stringify(join(__dirname, 'importFile.js'))};`
  sources.set(entry, runtime + sources.get(entry))
  return {
    name: 'from-metro',
    async resolveId(name, importer) {
      const dependencies = modules.get(importer)?.dependencies.values() ?? []
      const id = [...dependencies].find(({ data }) => data.name === name)?.absolutePath
      if (!id) return null
      // Rolldown's own answer tells what the package says of its side effects.
      const known = await this.resolve(id, importer, { skipSelf: true })
      const moduleSideEffects = mustRun(id, name, sources.get(importer)) ?? known?.moduleSideEffects
      return { ...known, id, moduleSideEffects }
    },
    load: (id) => (sources.has(id) ? { code: sources.get(id), moduleType: 'js' } : null),
  }
}

module.exports = { fromMetro }
