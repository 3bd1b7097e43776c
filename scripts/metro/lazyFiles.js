// Metro's web export puts whatever two lazy imports share into one file, which the page loads at start. That
// undoes lazy loading, so the modules are handed out anew here. importLazily.js is the other half.
const { createHash } = require('node:crypto')
const { join, posix } = require('node:path')
const { planFiles } = require('./planFiles')
const { planPacks } = require('./planPacks')
const { readStart } = require('./readStart')
const { travelTogether } = require('./travelTogether')

const MODULE =
  /^__d\((function[\s\S]*?\}),(\d+),(\[[\dnul,]*\]|\{(?:"\d+":(?:\d+|null),)*"paths":\{[^{}]*\}\})\);$/gm

const hash = (text) => createHash('sha1').update(text).digest('hex').slice(0, 10)

function rewrite(_module, factory, id, needs) {
  const { paths: _paths, ...list } = JSON.parse(needs)
  // The brackets make the browser compile the function while it loads the file, which is quicker.
  return `__d((${factory}),${id},${JSON.stringify(Object.values(list))});`
}

function readGraph(graph, idOf, sources) {
  const modules = new Map()
  for (const { path, dependencies } of graph.dependencies.values()) {
    const source = sources.get(idOf(path))
    if (source === undefined) throw new Error(`${path} isn't in a form that is known here`)
    const imports = [...dependencies.values()].filter(({ absolutePath }) =>
      graph.dependencies.has(absolutePath),
    )
    const ofKind = (...kinds) =>
      imports
        .filter(({ data }) => kinds.includes(data.data.asyncType ?? null))
        .map(({ absolutePath }) => idOf(absolutePath))
    modules.set(idOf(path), { path, size: source.length, needs: ofKind(null), lazy: ofKind('async') })
  }
  return modules
}

function handOut(artifacts, entryPath, graph, idOf) {
  const scripts = artifacts.filter(({ type }) => type === 'js')
  const sources = new Map(
    scripts.flatMap(({ source }) =>
      [...source.matchAll(MODULE)].map((match) => [Number(match[2]), rewrite(...match)]),
    ),
  )
  const entry = scripts.find(({ metadata }) => metadata.modulePaths.includes(entryPath))
  const runtime = scripts.filter(({ filename }) => filename.includes('__expo-metro-runtime'))
  const folder = posix.dirname(entry.filename)
  const modules = readGraph(graph, idOf, sources)
  const countries = readStart(join(__dirname, '../../src'))
  travelTogether(modules, countries)

  const asFile = (source) => ({
    ...entry,
    filename: `${folder}/${hash(source)}.js`,
    source,
    metadata: { isAsync: true, requires: [] },
  })
  const needs = {}
  const files = planFiles(modules, idOf(entryPath)).map(({ users, ids }, index) => {
    for (const user of users) (needs[user] ??= []).push(index)
    return asFile(ids.map((id) => sources.get(id)).join('\n'))
  })
  const idsOf = (paths) => paths.filter((path) => graph.dependencies.has(path)).map(idOf)
  const packs = countries.flatMap(({ app, firstScreens }) =>
    planPacks([idsOf([app]), idsOf(firstScreens)], needs),
  )
  const packFiles = packs.map((pack) => asFile(pack.files.map((index) => files[index].source).join('\n')))

  const nameOf = ({ filename }) => posix.basename(filename)
  const table = {
    folder: `/${folder}/`,
    names: files.map(nameOf),
    needs,
    packs: packs.map((pack, index) => ({ ...pack, name: nameOf(packFiles[index]) })),
  }
  const source = [
    `globalThis.__lazyFiles=${JSON.stringify(table)};`,
    ...runtime.map((script) => script.source),
    entry.source.replace(MODULE, rewrite),
  ].join('\n')
  const metadata = { ...entry.metadata, requires: [] }
  return [
    { ...entry, filename: `${folder}/index-${hash(source)}.js`, source, metadata },
    ...files,
    ...packFiles,
    ...artifacts.filter(({ type }) => type !== 'js' && type !== 'map'),
  ]
}

const withLazyFiles = (serialize) => async (entryPath, preModules, graph, options) => {
  const result = await serialize(entryPath, preModules, graph, options)
  if (options.dev || graph.transformOptions.platform !== 'web' || !result.artifacts) return result
  const idOf = (path) => options.createModuleId(path, { platform: 'web', environment: 'client' })
  try {
    return { ...result, artifacts: handOut(result.artifacts, entryPath, graph, idOf) }
  } catch (error) {
    console.warn(`Metro's own files are kept, so the app weighs more at start: ${error.message}`)
    return result
  }
}

module.exports = { withLazyFiles }
