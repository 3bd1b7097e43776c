// Reads from a country's sources what loads when, for the web build's files and for the texts check.
const { existsSync, readdirSync, readFileSync } = require('node:fs')
const { dirname, join } = require('node:path')

/** The list kit's own build is for the browsers of 2015 and requires all of react-native; its source doesn't. */
const LIST_KIT = require.resolve('@shopify/flash-list/src/index.ts')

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
  const line = new RegExp(`\\b${route}: (?:\\{ load: )?\\(\\) => import\\('([^']+)'`)
  return features.flatMap((file) => resolve(root, file, line.exec(read(file))?.[1] ?? ''))
}

function memberScreen(root, features, route) {
  const found = screenOf(root, features, route)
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

  const files = featuresIn(root, join(root, folder, 'features.ts'))
  const features = files.map((file) => {
    const isOpen = /^ {2}when: '(signedOut|always)'/m.test(read(file))
    return { file, textsLoad: isOpen ? 'always' : first.includes(file) ? 'first' : 'later' }
  })
  const firstScreens = all(routes, /'(\w+)'/g).flatMap((route) => memberScreen(root, first, route))
  const signedOutScreens = ['Landing', 'Login'].flatMap((route) => screenOf(root, files, route))
  // A member's lists come along with the first screens.
  const preloaded = hasStart && /preload: loadFlashList/.test(read(startFile)) ? [LIST_KIT] : []
  const unseen = hasStart
    ? all(read(startFile), /unseen: \(\) => import\('([^']+)'\)/g).flatMap((name) =>
        resolve(root, startFile, name),
      )
    : []
  const app = join(root, folder, `${folder[0].toUpperCase()}${folder[1]}App.ts`)
  return { folder, app, features, firstScreens, preloaded, unseen, signedOutScreens }
}

/** For each country app under `root`: its own file, its features, and the first screens of members and visitors. */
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

module.exports = { LIST_KIT, readStart, codeBehind }
