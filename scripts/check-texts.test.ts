import { spawnSync } from 'node:child_process'
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'

function check(files: Record<string, string | object>) {
  const root = mkdtempSync(join(tmpdir(), 'texts-'))
  for (const [path, content] of Object.entries(files)) {
    mkdirSync(dirname(join(root, path)), { recursive: true })
    writeFileSync(join(root, path), typeof content === 'string' ? content : JSON.stringify(content, null, 2))
  }
  const { status, stdout } = spawnSync(process.execPath, [join(__dirname, 'check-texts.mjs'), root], {
    encoding: 'utf8',
  })
  rmSync(root, { recursive: true })
  return { status, stdout }
}

const title = { 'app:title': 'Title' }
const sound = {
  'ca-mobile/home/texts/en.json': title,
  'ca-mobile/home/texts/fr.json': title,
  'ca-mobile/home/Home.tsx': "t('app:title')",
}

test('accepts families, variants and a country’s own wording of a shared key', () => {
  const common = { 'app:status.paid': 'Paid', 'app:step.title': 'Step' }
  expect(
    check({
      ...sound,
      'features/claims/texts/en.json': {
        ...title,
        ...common,
        'app:n_one': 'One',
        'app:n_other': '{{count}}',
        'app:hi': 'Hi',
      },
      'features/claims/texts/fr.json': {
        ...title,
        ...common,
        'app:n_one': '{{count}}',
        'app:n_other': '{{ count }}',
        'app:hi_M': 'Cher',
        'app:hi_F': 'Chère',
      },
      'features/claims/Claims.tsx':
        "t(`app:status.${claim.status}`); t('app:n'); t('app:hi'); const at = 'app:step'; t(`${at}.title`)",
    }),
  ).toEqual({ status: 0, stdout: expect.stringContaining('in order') })
})

test.each([
  ['is not used', { 'ca-mobile/home/Home.tsx': '', 'ca-mobile/home/Home.test.tsx': "t('app:title')" }],
  ['is not used', { 'ca-mobile/home/Home.tsx': '', 'fr-mobile/Home.tsx': "t('app:title')" }],
  ['is not used', { 'ca-mobile/home/Home.tsx': '', 'shared/any.ts': 't(`app:${key}`)' }],
  ['is missing in fr', { 'ca-mobile/home/texts/fr.json': {} }],
  ['fr: {{name}}', { 'ca-mobile/home/texts/fr.json': { 'app:title': '{{name}}' } }],
  ['fr: </b> <b>', { 'ca-mobile/home/texts/fr.json': { 'app:title': '<b>Titre</b>' } }],
  ['says "uw"', { 'ca-mobile/home/texts/nl.json': { 'app:title': 'Uw zorg' } }],
  ['says "veuillez"', { 'ca-mobile/home/texts/fr.json': { 'app:title': 'Veuillez patienter' } }],
  ['speaks to men alone', { 'ca-mobile/home/texts/fr.json': { 'app:title': 'Vous serez bien remboursé.' } }],
  ['wrong below 2 €', { 'ca-mobile/home/texts/fr.json': { 'app:title': '{{amount}} versés' } }],
  ['straight apostrophe', { 'ca-mobile/home/texts/en.json': { 'app:title': "It's yours" } }],
  ['promises something', { 'ca-mobile/home/texts/fr.json': { 'app:title': 'Il reste sur ce téléphone.' } }],
  ['says "eigen risico"', { 'be-mobile/dashboard/coverage/catalogue/a.ts': "nl: 'Je eigen risico',\n" }],
  ['no-break space', { 'ca-mobile/home/texts/fr.json': { 'app:title': 'Prêt ?' } }],
  [
    'has "Social Security"',
    { 'ca-mobile/home/texts/en.json': { 'app:title': 'By <b>social\nsecurity</b>' } },
  ],
  ['spells a date out', { 'ca-mobile/home/texts/en.json': { 'app:title': '{{start, d mmmm}}' } }],
  ['holds an emoji', { 'ca-mobile/home/texts/en.json': { 'app:title': 'Done 👍' } }],
  ['has no "_other"', { 'ca-mobile/home/texts/fr.json': { 'app:title_one': 'Titre' } }],
  ['stands twice', { 'ca-mobile/home/texts/fr.json': '{\n"app:title": "a",\n"app:title": "b"\n}' }],
  ['also stands in', { 'ca-mobile/more/texts/en.json': title, 'ca-mobile/more/texts/fr.json': title }],
  ['fr.json is missing', { 'ca-mobile/more/texts/en.json': {} }],
])('fails with "%s" (%#)', (problem, change) => {
  expect(check({ ...sound, ...change })).toEqual({ status: 1, stdout: expect.stringContaining(problem) })
})

test('a country that mounts a shared feature needs it in all its languages', () => {
  const loading = (...languages: string[]) =>
    languages.map((language) => `${language}: () => import('./texts/${language}.json'),`).join('\n')
  const mounting = {
    'be-mobile/BeApp.ts': "locales: ['fr-BE', 'nl-BE'],",
    'be-mobile/features.ts': "import { chat } from '@/shared/chat/feature'",
    'shared/chat/feature.ts': `type Key = keyof typeof import('./texts/nl.json')\n${loading('fr')}`,
    'shared/chat/texts/fr.json': {},
  }
  const dutch = { 'shared/chat/texts/nl.json': {} }
  const throughAList = {
    'be-mobile/features.ts': "import { all } from '@/shared/features'",
    'shared/features.ts': "import { chat } from './chat/feature'",
  }
  const refusal = 'src/shared/chat/feature.ts: nl.json is not loaded, though be-mobile mounts this feature\n'

  for (const change of [{}, dutch, throughAList])
    expect(check({ ...mounting, ...change })).toEqual({ status: 1, stdout: refusal })
  for (const change of [
    { ...dutch, 'shared/chat/feature.ts': loading('fr', 'nl') },
    { 'be-mobile/features.ts': '' },
  ])
    expect(check({ ...mounting, ...change }).status).toBe(0)
})

test('a member’s first screens show only texts that load with them', () => {
  const start = (...features: string[]) =>
    [
      ...features.map((name) => `import { ${name} } from './${name}/feature'`),
      `routes: ['Home'], textsOf: [${features.join(', ')}]`,
    ].join('\n')
  const texts = "en: () => import('./texts/en.json')"
  const app = {
    'ca-mobile/CaApp.ts': "locales: ['en-CA']",
    'ca-mobile/features.ts': start('home', 'claims'),
    'ca-mobile/memberStart.ts': start('home'),
    'ca-mobile/home/feature.ts': "  Home: () => import('./Home'),\n  Later: () => import('../claims/Row'),",
    'ca-mobile/home/Home.tsx': "import type { Props } from '../claims/Row'",
    'ca-mobile/claims/feature.ts': texts,
    'ca-mobile/claims/texts/en.json': { 'app:status.paid': 'Paid' },
    'ca-mobile/claims/Row.tsx': 't(`app:status.${status}`)',
  }
  const showsRow = { 'ca-mobile/home/Home.tsx': "import {\n  Row,\n} from '../claims/Row'" }
  const around = { 'ca-mobile/CaApp.ts': "locales: ['en-CA'], load: () => import('./claims/Row')" }

  for (const change of [showsRow, around])
    expect(check({ ...app, ...change }).stdout).toContain('Row.tsx: app:status.paid may show before')
  for (const change of [
    {},
    { ...showsRow, 'ca-mobile/memberStart.ts': start('home', 'claims') },
    { ...showsRow, 'ca-mobile/claims/feature.ts': `  when: 'always',\n${texts}` },
  ])
    expect(check({ ...app, ...change }).stdout).toContain('in order')
})
