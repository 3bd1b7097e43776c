// Reads from a country's sources what loads when, for the web build's files and for the texts check.
const { existsSync, readdirSync, readFileSync } = require('node:fs')
const { dirname, join } = require('node:path')

const read = (file) => readFileSync(file, 'utf8')
const all = (text, pattern) => [...text.matchAll(pattern)].map((match) => match[1])

/** Our own source files that an import may mean, on phones or in a browser. */
function resolve(root, importer, name) {
  if (!/^(\.|@\/)/.test(name)) return []
  const base = name.startsWith('@/') ? join(root, name.slice(2)) : join(dirname(importer), name)
  return ['.ts', '.tsx', '.web.ts', '.web.tsx', '/index.ts'].map((end) => join(base + end)).filter(existsSync)
}

/** The feature.ts files that a list of features imports, also by way of another list. */
const featuresIn = (root, list) =>
  all(read(list), /^import (?!type )[^']*'([^']+\/features?)'/gm)
    .flatMap((name) => resolve(root, list, name))
    .flatMap((file) => (file.endsWith('features.ts') ? featuresIn(root, file) : file))

function screenOf(root, features, route) {
  const line = new RegExp(`^ +${route}:[^']*?=> import\\('([^']+)'`, 'm')
  const found = features.flatMap((file) => resolve(root, file, line.exec(read(file))?.[1] ?? ''))
  if (!found.length) throw new Error(`No feature in memberStart's textsOf gives the route "${route}"`)
  return found
}

function readCountry(root, folder) {
  const startFile = join(root, folder, 'memberStart.ts')
  const hasStart = existsSync(startFile)
  const [routes = '', textsOf = ''] = ['routes', 'textsOf'].map(
    (name) => (hasStart && new RegExp(`${name}: \\[([^\\]]*)`).exec(read(startFile))?.[1]) || '',
  )
  const first = all(textsOf, /(\w+)/g).flatMap((name) =>
    resolve(root, startFile, new RegExp(`\\b${name}\\b[^']*from '([^']+)'`).exec(read(startFile))?.[1] ?? ''),
  )

  const features = featuresIn(root, join(root, folder, 'features.ts')).map((file) => {
    const source = read(file)
    const isOpen = /^ {2}when: '(signedOut|always)'/m.test(source)
    return {
      file,
      textsLoad: isOpen ? 'always' : first.includes(file) ? 'first' : 'later',
      isForMembersOnly: !/when: '(signedOut|always)'/.test(source),
    }
  })
  const firstScreens = all(routes, /'(\w+)'/g).flatMap((route) => screenOf(root, first, route))
  const app = join(root, folder, `${folder[0].toUpperCase()}${folder[1]}App.ts`)
  return { folder, app, features, firstScreens }
}

/** For each country app under `root`: its own file, its features, and a member's first screens. */
const readStart = (root) =>
  readdirSync(root)
    .filter((folder) => /^[a-z]{2}-mobile$/.test(folder) && existsSync(join(root, folder, 'features.ts')))
    .map((folder) => readCountry(root, folder))

/** All of our files that may run on behalf of these, short of opening another screen. */
function codeBehind(root, files) {
  const found = new Set(files)
  for (const file of found) {
    const source = read(file)
    const names = [
      ...all(source, /^(?:import|export) (?!type )[^'=]*'([^']+)'/gm),
      ...(file.endsWith('feature.ts') ? [] : all(source, /(?<!typeof )import\('([^']+)'/g)),
    ]
    for (const name of names) for (const next of resolve(root, file, name)) found.add(next)
  }
  return found
}

module.exports = { readStart, codeBehind }
