// Finds what the compiler can't: texts that nothing uses, languages that disagree or are missing, and
// words that the glossary rejects.
import { readdirSync, readFileSync } from 'node:fs'
import { dirname, join, posix, sep } from 'node:path'
import { fileURLToPath } from 'node:url'
import { findWordingProblems, makesPromise } from './lib/wording.mjs'
import { codeBehind, readStart } from './metro/readStart.js'

/** Keys that may break a rule, each with its reason: `'app:some.key': 'why'`. */
const EXCEPTIONS = {
  'onboardingFeature:employeeOnboardingBirthdateScreen.title': 'only French agrees with the gender',
  'healthProgram:yourBaby':
    'what runs beside the first screens reads conditions, and shows none of their words',
  'healthProgram:entryPoint.durationInMinutes': 'what runs beside the first screens shows no length',
  'walkingChallenge:common.currentWeek': 'what runs beside the first screens names no week',
  'walkingChallenge:authorizationRationale.title': 'what runs beside the first screens never asks',
  'consent:healthServicesConsentReminderModal.notification.title':
    'what runs beside the first screens only cancels this reminder',
}

/** Keys whose text may hold a word that the glossary rejects, each with its reason. */
const FIXED_WORDING = {
  'commonMobile:mobileVersionUpgrade.encouraged.message': 'the insurer’s own wording, in all its apps',
  'app:levelOfReimbursement.pharmacy.samePrice': 'the insurer’s own wording of the price levels',
  'kivoShop:feedback.itLooksLikeYouReturned': 'the insurer’s own wording of its question',
  'app:errorGeneric': 'the insurer says it in these words in all its apps',
  'error:ONBOARDING_USER_HAS_ACCOUNT_ERROR_CODE': 'the insurer’s own wording of the sign-up',
  'onboardingFeature:onboardingEmailScreen.title': 'the insurer’s own wording of the sign-up',
  'onboardingFeature:onboardingEmailScreen.helpText.employee': 'the insurer’s own wording of the sign-up',
  'onboardingFeature:onboardingEmailScreen.pricesAndGuarantees': 'the insurer’s own wording of the sign-up',
  'onboardingFeature:employeeOnboardingTermsScreen.items.notice.subtitle':
    'the title of a contractual document',
  'auth:biometricsType.fingerprint.default': 'the insurer’s own wording of the app lock',
  'auth:activatePinCodeScreen.body.paragraph.first': 'the insurer’s own wording of the app lock',
  'auth:activatePinCodeScreen.body.paragraph.second.withOption': 'the insurer’s own wording of the app lock',
  'auth:activatePinCodeScreen.body.paragraph.second.withoutOption':
    'the insurer’s own wording of the app lock',
  'auth:pinCodeConfirmScreen.toast.message': 'the insurer’s own wording of the app lock',
  'auth:pinCodeCreateSuccessModal.cta.accept.ios': 'the insurer’s own wording of the app lock',
  'auth:forgotPinCodeScreen.body.paragraph.first': 'the insurer’s own wording of the app lock',
  'auth:forgotPinCodeScreen.cta': 'the insurer’s own wording of the app lock',
}

/** Texts that promise something, each with what keeps the promise. */
const PROMISES = {
  'app:preCare.onlyCovered': 'the list below it holds all that is covered',
  'walkingChallenge:authorizationScreen.subtitle2': 'platform/stepCounter asks the phone for steps alone',
  'walkingChallenge:authorizationScreen.consent': 'only features/walk reads the steps',
  'eyecare:setupShoeSize.fieldExplanation': 'eye-test/distance keeps it for the run alone',
  'app:kivoPaymentCardOnboarding.termsOfService.summary': 'the card’s own terms',
  'app:lifestyleScreeningAppointmentsScreen.subtitle.ok': 'it names the two check-ups that were looked at',
  'app:healthProfessional.favoriteNotSaved': 'care-finder/search lists the favourites',
  'eyewear:favorites.add': 'shop/glasses/favorites',
  'eyewear:favorites.remove': 'shop/glasses/favorites',
  'eyewear:favorites.title': 'shop/glasses/favorites',
  'eyewear:favorites.toast.added': 'shop/glasses/favorites',
  'eyewear:favorites.toast.notChanged': 'shop/glasses/favorites',
}

const root = process.argv[2] ?? fileURLToPath(new URL('../src', import.meta.url))
const paths = readdirSync(root, { recursive: true }).map((path) => path.replaceAll(sep, '/'))
const read = (path) => readFileSync(join(root, path), 'utf8')
const all = (text, pattern) => [...text.matchAll(pattern)].map((match) => match[1])
const unique = (list) => [...new Set(list)]

const ownerOf = (path) => path.match(/^[a-z]{2}-mobile(?=\/)/)?.[0] ?? 'shared'
const withoutVariant = (key) => key.replace(/(_[MF])?(_(zero|one|many|other))?$/, '')

const problems = []
const excused = new Set()
function complain(where, key, problem, exceptions = EXCEPTIONS) {
  if (key in exceptions) excused.add(key)
  else problems.push(`src/${where}: ${key} ${problem}`)
}

function checkWording(path, language, key, text) {
  for (const problem of findWordingProblems(language, key, text)) complain(path, key, problem, FIXED_WORDING)
  if (makesPromise(language, text))
    complain(
      path,
      key,
      'promises something: say it only if it is so, and tell in PROMISES why it is',
      PROMISES,
    )
}

/** A file's keys without their variants, each with the placeholders and tags of all its variants. */
function readTexts(path) {
  const source = read(path)
  const texts = JSON.parse(source)
  const written = all(source, /^\s*"([^"]+)":/gm)
  for (const key of written.filter((key, index) => written.indexOf(key) < index))
    complain(path, key, 'stands twice')

  const marks = new Map()
  for (const [key, text] of Object.entries(texts)) {
    if (typeof text !== 'string' || !key.includes(':')) {
      complain(path, key, 'must be a whole key ("namespace:name") with a text')
      continue
    }
    checkWording(path, posix.basename(path, '.json'), key, text)
    if (key.endsWith('_one') && !(key.replace(/one$/, 'other') in texts))
      complain(path, key, 'has no "_other"')
    const found = [
      ...all(text, /\{\{-?\s*([\w.]+)/g).map((name) => `{{${name}}}`),
      ...all(text, /(<\/?\w+)\s*\/?>/g).map((tag) => `${tag}>`),
    ]
    const base = withoutVariant(key)
    marks.set(base, unique([...(marks.get(base) ?? []), ...found]).sort())
  }
  return { marks, keys: Object.keys(texts) }
}

function readFolders() {
  const files = paths.filter((path) => /(^|\/)texts\/[a-z]{2}\.json$/.test(path))
  return unique(files.map(posix.dirname)).map((path) => {
    const own = files.filter((file) => posix.dirname(file) === path)
    const languages = new Map(own.map((file) => [posix.basename(file, '.json'), readTexts(file)]))
    const keys = unique([...languages.values()].flatMap((texts) => texts.keys))
    return { path, owner: ownerOf(path), languages, keys, bases: unique(keys.map(withoutVariant)) }
  })
}

/** The keys that a source file names, and its families: template literals such as `app:status.${status}`. */
function readUses(path) {
  const source = read(path)
  const keys = all(source, /['"`]([\w-]+:[^\s'"`$]+)(?=['"`])/g)
  const templates = all(source, /`((?:[\w:.-]|\$\{[^}]*\})+)(?=`)/g).map((text) =>
    text.replace(/\$\{[^}]*\}/g, '*'),
  )
  const whole = templates.filter((template) => /^[\w-]+:.*\*/.test(template))
  // `${prefix}.title` goes on from a beginning that the same file names.
  const endings = templates
    .filter((template) => /^\*[._]/.test(template))
    .map((template) => template.slice(1))
  const families = [
    ...whole,
    ...[...keys, ...whole].flatMap((start) => endings.map((ending) => start + ending)),
  ]
  return {
    path,
    keys: new Set(keys),
    families: unique(families).map((family) => ({
      pattern: new RegExp(`^${family.replace(/[^\w*]/g, '\\$&').replaceAll('*', '.+')}$`),
      // `app:${name}` would excuse every key there is, so it counts for its own feature only.
      isVague: /^[\w-]+:[*.]+$/.test(family),
    })),
  }
}

function checkLanguages({ path, languages, bases }) {
  for (const key of bases) {
    const lacking = [...languages].filter(([, { marks }]) => !marks.has(key)).map(([language]) => language)
    const marks = [...languages].map(([language, texts]) => [
      language,
      texts.marks.get(key)?.join(' ') || 'none',
    ])
    if (lacking.length) complain(path, key, `is missing in ${lacking.join(', ')}`)
    else if (unique(marks.map(([, list]) => list)).length > 1)
      complain(
        path,
        key,
        `has other placeholders or tags: ${marks.map((pair) => pair.join(': ')).join('; ')}`,
      )
  }
}

function checkUse({ path, owner, keys }, sources) {
  const readers = sources.filter(
    (source) => owner === 'shared' || [owner, 'shared'].includes(ownerOf(source.path)),
  )
  const named = new Set(readers.flatMap((source) => [...source.keys]))
  const feature = `${posix.dirname(path)}/`
  const families = readers.flatMap((source) =>
    source.families.filter(({ isVague }) => !isVague || source.path.startsWith(feature)),
  )
  const isAsked = (key) => named.has(key) || families.some(({ pattern }) => pattern.test(key))
  // The lines of a list are asked for without their numbers.
  const isUsed = (key) => isAsked(key) || isAsked(key.replace(/\.\d+$/, ''))
  const unused = keys.filter((key) => !isUsed(key) && !isUsed(withoutVariant(key)))
  for (const key of unique(unused.map(withoutVariant))) complain(path, key, 'is not used')
}

/** A country may word a shared key in its own way, but of two equals the one that loads last would win. */
function checkNeighbours(folders) {
  const homes = new Map()
  for (const { path, owner, bases, languages } of folders) {
    for (const key of bases) {
      const home = homes.get(`${owner} ${key}`)
      if (home) complain(path, key, `also stands in src/${home}`)
      else homes.set(`${owner} ${key}`, path)
    }
    if (owner === 'shared') continue
    const spoken = unique(
      folders.filter((other) => other.owner === owner).flatMap((other) => [...other.languages.keys()]),
    )
    for (const language of spoken)
      if (!languages.has(language)) complain(path, `${language}.json`, 'is missing')
  }
}

/** The `feature.ts` files that a list of features imports, and those that they import in turn. */
function mountedBy(path, mounted = new Set()) {
  for (const name of all(read(path), /^import (?!type )[^']*'([.@][^']*\/features?)'/gm)) {
    const file = `${name.startsWith('@/') ? name.slice(2) : posix.join(posix.dirname(path), name)}.ts`
    if (paths.includes(file) && !mounted.has(file)) mountedBy(file, mounted.add(file))
  }
  return mounted
}

/** Each feature that a country mounts loads its texts in every language of that country's `locales`. */
function checkCountry(list, folders) {
  const country = ownerOf(list)
  const record = paths.find((path) => posix.dirname(path) === country && path.endsWith('App.ts'))
  const locales = record && read(record).match(/\blocales: \[([^\]]*)\]/)?.[1]
  if (!locales) return complain(country, 'locales', 'must stand as a plain list in the country’s …App.ts')

  for (const feature of mountedBy(list)) {
    // A list of features may stand beside one of them.
    if (feature.endsWith('features.ts')) continue
    if (!folders.some(({ path }) => path === `${posix.dirname(feature)}/texts`)) continue
    const loaded = all(read(feature), /(?<!typeof )import\('\.\/texts\/([a-z]{2})\.json'\)/g)
    for (const language of unique(all(locales, /'([a-z]{2})\b/g)))
      if (!loaded.includes(language))
        complain(feature, `${language}.json`, `is not loaded, though ${country} mounts this feature`)
  }
}

/** A member's first screens, and what runs around all screens, are drawn before the other features' texts load. */
function checkStart({ folder: country, features, firstScreens }, folders, sources) {
  if (!firstScreens.length) return
  const record = paths.find((path) => posix.dirname(path) === country && path.endsWith('App.ts'))
  const around = [record, 'root/AppRoot.tsx'].filter((path) => paths.includes(path))
  const code = codeBehind(root, [...firstScreens, ...around.map((path) => join(root, path))])
  const readers = sources.filter(
    ({ path }) => code.has(join(root, path)) && [country, 'shared'].includes(ownerOf(path)),
  )
  const late = features.filter(({ textsLoad }) => textsLoad === 'later').map(({ file }) => dirname(file))

  for (const { path: home, keys } of folders.filter(({ path }) => late.includes(join(root, path, '..')))) {
    const asked = unique(keys.flatMap((key) => [key, withoutVariant(key), key.replace(/\.\d+$/, '')]))
    for (const { path, keys: named, families } of readers) {
      const key = asked.find((key) => named.has(key) || families.some(({ pattern }) => pattern.test(key)))
      if (key)
        complain(path, key, `may show before src/${home} has loaded: see src/${country}/memberStart.ts`)
    }
  }
}

/** Belgium's catalogue of covered care is too large for the first screens, so its words stand in code. */
function checkWordsInCode(path) {
  for (const [, language, text] of read(path).matchAll(/\b(en|fr|nl): '(.*)',?$/gm))
    checkWording(path, language, text, text)
}

const folders = readFolders()
const sources = paths.filter((path) => /(?<!\.test)\.tsx?$/.test(path)).map(readUses)
for (const folder of folders) {
  checkLanguages(folder)
  checkUse(folder, sources)
}
checkNeighbours(folders)
for (const path of paths)
  if (path.startsWith('be-mobile/dashboard/coverage/catalogue/') && path.endsWith('.ts'))
    checkWordsInCode(path)
for (const country of readStart(root)) checkStart(country, folders, sources)
for (const path of paths) if (/^[a-z]{2}-mobile\/features\.ts$/.test(path)) checkCountry(path, folders)
if (!process.argv[2])
  for (const key of Object.keys({ ...EXCEPTIONS, ...FIXED_WORDING, ...PROMISES }))
    if (!excused.has(key)) problems.push(`${key} needs no exception any more`)

const count = folders.reduce((sum, { bases }) => sum + bases.length, 0)
console.log(
  problems.length ? problems.join('\n') : `${count} texts in ${folders.length} folders are in order`,
)
process.exitCode = problems.length ? 1 : 0
