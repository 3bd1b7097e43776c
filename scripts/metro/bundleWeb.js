// Metro finds and compiles the modules of every build. For the browser's production build, Rolldown then joins
// them into files: it leaves out what nobody uses and puts each file's modules into one scope, which Metro can't.
const { join } = require('node:path')
const getAssets = require('@expo/metro-config/build/transform-worker/getAssets').default
const { fromMetro } = require('./fromMetro')
const { planFiles, reach } = require('./planFiles')
const { readStart } = require('./readStart')

const FOLDER = '_expo/static/js/web'

/** What is left of each module once nothing unused is in it: which others that needs, and which it imports later. */
async function readModules(bundle) {
  const { output } = await bundle.generate({ preserveModules: true })
  const ids = new Map(output.map((file) => [file.fileName, file.facadeModuleId ?? file.moduleIds.at(-1)]))
  const idsOf = (names) => names.flatMap((name) => ids.get(name) ?? [])
  return new Map(
    output.map(({ fileName, imports, dynamicImports }) => [
      ids.get(fileName),
      { needs: idsOf(imports), lazy: idsOf(dynamicImports) },
    ]),
  )
}

async function joinModules(entry, dependencies) {
  const { rolldown } = await import('rolldown')
  const bundle = await rolldown({
    input: entry,
    plugins: [fromMetro(entry, dependencies)],
    platform: 'browser',
    logLevel: 'silent',
    preserveEntrySignatures: false,
    // The list kit's TypeScript exports types as if they were values.
    shimMissingExports: true,
    transform: { define: { __DEV__: 'false', global: 'globalThis', process: '({ env: {} })' } },
  })
  const fileOf = planFiles(await readModules(bundle), entry, readStart(join(__dirname, '../../src')))
  const { output } = await bundle.generate({
    minify: true,
    // The marks of calls without side effects have done their work by now.
    comments: { annotation: false },
    entryFileNames: '[hash].js',
    chunkFileNames: '[hash].js',
    codeSplitting: { includeDependenciesRecursively: false, groups: [{ name: (id) => fileOf.get(id) }] },
  })
  return output
}

/** The files as Expo writes them, and the page's tags for the first one and what that imports. */
function asArtifacts(output) {
  const files = new Map(output.map(({ fileName, imports }) => [fileName, { needs: imports }]))
  const first = reach(files, [output.find(({ isEntry }) => isEntry).fileName])
  const scripts = output.map(({ fileName, code }) => {
    // Left alone, a browser would learn only from one file which others that needs, and ask for them one by one.
    const needed = [...reach(files, [fileName])].filter((name) => name !== fileName && !first.has(name))
    const source = [
      // Makes the browser compile all functions while the file arrives, which is quicker. It must be the first line.
      '//# allFunctionsCalledOnLoad',
      code.replace(/\bimport\(`\.\/([\w-]+\.js)`\)/g, 'importFile(`$1`)'),
      ...needed.map((name) => `import"./${name}";`),
    ].join('\n')
    return {
      type: 'js',
      filename: `${FOLDER}/${fileName}`,
      source,
      metadata: { isAsync: true, requires: [] },
    }
  })
  // Expo's own tags are for plain scripts. It puts an artifact of this type into the page as it is.
  const tags = [...first].map((name) => `<script type="module" src="/${FOLDER}/${name}"></script>`).join('')
  return [...scripts, { type: 'css-external', filename: '', source: tags, metadata: {} }]
}

const withWebBundle = (serialize) => async (entry, preModules, graph, options) => {
  if (options.dev || graph.transformOptions.platform !== 'web')
    return serialize(entry, preModules, graph, options)
  const assets = await getAssets(graph.dependencies, {
    ...options,
    assetPlugins: [],
    platform: 'web',
    publicPath: '/assets?export_path=/assets',
    isHosted: true,
  })
  return { artifacts: asArtifacts(await joinModules(entry, graph.dependencies)), assets }
}

module.exports = { withWebBundle }
