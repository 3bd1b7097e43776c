/*
 * Checks conditions and templates through the three exported functions, mostly against one shared
 * profile and member. The cases cover operators and their precedence, aliases, genders, and what
 * happens to text that can't be evaluated. The evaluators remember for the whole run which texts
 * they have reported, so a test that counts log lines needs a text that no earlier test has made
 * them report.
 */
import { addTexts } from '@/foundation/texts'
import { addLogSink } from '@/foundation/logger'
import texts from '../program/texts/en.json'
import {
  evaluateConditionWithMedicalProfile,
  formatStringWithMedicalProfile,
  isConditionMet,
} from './evaluators'

// The words for the child come from these texts, and 'your baby' is expected below.
addTexts('en', texts)

/**
 * Several values are traps: `child_name` must lose to the general words, `her_words` looks like a
 * template but must come out untouched, and `withdrawn` is an answer that is null.
 */
const profile = {
  pain_level: 6,
  pain_area: 'lower_back',
  areas: 'neck,lower_back',
  has_surgery: false,
  gender: 'X',
  child_name: 'Zoé',
  her_words: '{{ pain_area }} {% if',
  withdrawn: null,
}
/**
 * Her 'F' has to win over the 'X' in the profile.
 */
const camille = { id: 101, firstName: 'Camille', guessGender: 'F' } as const

// In the third case 6 > 6 is false, but 2 * 3 - 6 % 4 / 2 is 6 - 1 = 5, so the whole is true.
// 'back' isn't in `areas` because whole parts are compared, not pieces of text. `toString` and
// `constructor` have no value, since only a variable object's own names count.
test.each([
  ["pain_area == 'lower_back' and pain_level >= 6", true],
  ['pain_area != "lower_back"', false],
  ['pain_level > 5 + 1 or 2 * 3 - 6 % 4 / 2 == 5', true],
  ['pain_level == -6', false],
  ['has_surgery == false', true],
  ["pain_area in ['neck', 'lower_back']", true],
  ["'neck' in areas and not ('back' in areas)", true],
  ['not unknown and not (unknown < 5) and not (unknown >= 0)', true],
  ["unknown == 'neck' or unknown in areas", false],
  ['unknown != 3', true],
  ["false and true or gender == 'F'", true],
  ['not has_surgery == true', true],
  ['toString or constructor', false],
])('%s is %s', (condition, expected) => {
  expect(evaluateConditionWithMedicalProfile(condition, profile, { user: camille })).toBe(expected)
})

test('the later of two values counts, and only a member replaces the trait "gender"', () => {
  const trait = (value: unknown) => ({
    trait: 'gender',
    properties: { value },
    sourceType: '',
    createdAt: '',
  })
  const twice = [trait('A'), trait('B')]
  expect(evaluateConditionWithMedicalProfile("gender == 'B'", twice)).toBe(true)
  expect(evaluateConditionWithMedicalProfile("gender == 'F'", twice, { user: camille })).toBe(true)
})

test('an alias may use those before it', () => {
  // 'acute' becomes 'painful and not has_surgery', then 'pain_level >= limit and not has_surgery',
  // which is 6 >= 5 and true. 'broken' doesn't occur in the condition and so isn't parsed there;
  // the template does parse it, and sets only that name to false.
  const aliases = [
    { name: 'painful', condition: 'pain_level >= limit' },
    { name: 'acute', condition: 'painful and not has_surgery' },
    { name: 'broken', condition: 'pain_level > (' },
  ]
  const options = { aliases, extraVariables: { limit: 5 } }
  expect(evaluateConditionWithMedicalProfile('acute', profile, options)).toBe(true)
  expect(formatStringWithMedicalProfile('{% if acute %}Doucement{% endif %}', profile, options)).toBe(
    'Doucement',
  )

  // Now 'painful' has had its turn before 'acute' brings it in, so it remains a name without a
  // value and the condition is false.
  const reversed = { ...options, aliases: [...aliases].reverse() }
  expect(evaluateConditionWithMedicalProfile('acute', profile, reversed)).toBe(false)
  expect(formatStringWithMedicalProfile('{% if acute %}Doucement{% endif %}', profile, reversed)).toBe('')
})

// The second column is part of the expected message. The first four slips fail while parsing; the
// call and the member access parse, and fail only when evaluated.
test.each([
  ['pain_level >=', 'Expected expression'],
  ['pain_level 3', 'one expression'],
  [' ', 'one expression'],
  ['pain_level = 3', 'Unexpected "="'],
  ['alert(1)', 'CallExpression'],
  ['areas.length', 'MemberExpression'],
])('the slip "%s" is an error to who evaluates it, and costs a screen this one condition', (slip, error) => {
  const told: unknown[] = []
  const stop = addLogSink((_, message, context) => told.push([message, context?.condition]))
  expect(() => evaluateConditionWithMedicalProfile(slip, profile)).toThrow(error)
  // Asked twice on purpose: both answers are false, yet only one line may reach the log.
  expect([isConditionMet(slip, profile), isConditionMet(slip, profile)]).toEqual([false, false])
  expect(told).toEqual([[expect.stringMatching('cannot be evaluated'), slip]])
  stop()
})

test('only what parses can have its errors ignored, and no condition always holds', () => {
  const options = { ignoreErrors: true }
  expect(evaluateConditionWithMedicalProfile('alert(1)', profile, options)).toBe(false)
  // `ignoreErrors` covers evaluation only, and a lone bracket fails before that.
  expect(() => evaluateConditionWithMedicalProfile('(', profile, options)).toThrow('Unclosed')
  expect([null, undefined, ''].map((none) => isConditionMet(none, profile))).toEqual([true, true, true])
})

// A third form is ignored, and a single form serves everyone. The child's words take the first
// form even though the member is 'F'. The null answer is left out of the variables, since the
// template would otherwise take it for 0 and print 'mild'. A number given to `genderize` throws,
// which returns the template as written.
test.each([
  ['{{ name }}, jour {{ day }}{{ unknown }}', 'Camille, jour 3'],
  ["Vous êtes {{ 'prêt|prête' | genderize }}", 'Vous êtes prête'],
  [
    "{{ 'un|une|des' | genderize }} {{ 'seul' | genderize }} {{ 'il|elle' | child_genderize }}",
    'une seul il',
  ],
  ['{{ child_name }}', 'your baby'],
  ['{{ her_words }}', '{{ pain_area }} {% if'],
  ['{% if withdrawn < 4 %}mild{% endif %}', ''],
  ['{{ name', '{{ name'],
  ['{{ pain_level | genderize }}', '{{ pain_level | genderize }}'],
])('%s is written %s', (template, expected) => {
  const options = { user: camille, extraVariables: { day: 3 } }
  expect(formatStringWithMedicalProfile(template, profile, options)).toBe(expected)
})

test('a text that no log may hold is told by its name', () => {
  const lines: string[] = []
  // Serialises every argument of the log call, so that the text would be found wherever it slipped
  // in, the quoted error included.
  const stop = addLogSink((...line) => lines.push(JSON.stringify(line)))
  formatStringWithMedicalProfile('Your back {{', profile, { nameInLogs: 'reminder r-1' })
  stop()
  expect(lines).toEqual([expect.stringContaining('reminder r-1')])
  expect(lines.join()).not.toContain('back')
})

test('without a gender, the first form stands', () => {
  // The filter goes by the member's guessed gender, not by the profile's `gender`, and no member
  // is given here.
  expect(formatStringWithMedicalProfile("{{ 'prêt|prête' | genderize }}", profile)).toBe('prêt')
})
