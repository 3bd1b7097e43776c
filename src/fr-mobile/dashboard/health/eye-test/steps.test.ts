/*
 * Checks `stepAfter` row by row: a step, what differs from the basic facts, and the step that must
 * come next. The rows cover the skipping of known questions, the checkup advice, the ways to set
 * the distance and the two kinds of test.
 */
import { stepAfter, type Facts, type Step } from './steps'

const facts: Facts = {
  profile: {},
  isRotatingE: true,
  hasHeelToToeStory: false,
  distanceSetup: 'heelToToe',
  hasSeenTutorial: false,
}
/**
 * `false` is a known answer, while a missing or undefined trait is still to be asked. From the
 * introduction, this profile passes the three questions, the conclusions and the glasses page, and
 * lands on `AcuityPrepareRotatingTest`.
 */
const healthy = { glasses: false, need_for_ophtalmologist_follow_up: false, diabetes: false }
const lenses = { ...healthy, contact_lenses: true }

// prettier-ignore
test.each<[what: string, from: Step, changes: Partial<Facts>, to: Step]>([
  ['nothing is known', 'AcuityIntroduction', {}, 'AcuitySurveyEyesight'],
  ['only the diabetes is left', 'AcuityIntroduction', { profile: { ...healthy, diabetes: undefined } }, 'AcuitySurveyDiabetes'],
  ['all is known', 'AcuityIntroduction', { profile: healthy }, 'AcuityPrepareRotatingTest'],
  ['all is known, and lenses are worn', 'AcuityIntroduction', { profile: lenses }, 'AcuitySetupGlasses'],
  ['own follow-up', 'AcuitySurveyNeedFollowUp', { profile: { need_for_ophtalmologist_follow_up: true } }, 'AcuitySurveyConclusions'],
  ['follow-up in the family', 'AcuitySurveyNeedFollowUp', { profile: { family_need_for_ophtalmologist_follow_up: true } }, 'AcuitySurveyConclusions'],
  ['diabetes', 'AcuitySurveyDiabetes', { profile: { ...healthy, diabetes: true } }, 'AcuitySurveyConclusions'],
  ['diabetes in the family', 'AcuitySurveyDiabetes', { profile: { ...healthy, family_diabetes: true } }, 'AcuityPrepareRotatingTest'],
  ['letters', 'AcuitySetupGlasses', { isRotatingE: false }, 'AcuityChooseDistanceSetupFlow'],
  ['heel to toe', 'AcuityChooseDistanceSetupFlow', {}, 'AcuitySetupRemoveShoes'],
  ['heel to toe, told in a story', 'AcuityChooseDistanceSetupFlow', { hasHeelToToeStory: true }, 'AcuityHeelToToeStory'],
  ['heel to toe once more', 'AcuityChooseDistanceSetupFlow', { hasSeenTutorial: true }, 'AcuitySetupShoeSize'],
  ['the size once more', 'AcuitySetupShoeSize', { hasSeenTutorial: true }, 'AcuitySetupDistanceManual'],
  ['by hand', 'AcuityChooseDistanceSetupFlow', { distanceSetup: 'manual' }, 'AcuitySetupPhoneVertical'],
  ['in place', 'AcuitySetupDistanceManual', {}, 'AcuityRotatingTestFlow'],
  ['in place, with letters', 'AcuitySetupDistanceAutomatic', { isRotatingE: false }, 'AcuitySnellenTestFlow'],
  ['the test is over', 'AcuitySnellenTestFlow', {}, 'AcuityResults'],
])('%s', (_, from, changes, to) => {
  // `changes` replaces the profile whole and doesn't merge it. A row with only a follow-up
  // therefore leaves diabetes unknown, yet that question is skipped, since the follow-up alone
  // already leads to the conclusions.
  expect(stepAfter(from, { ...facts, ...changes })).toBe(to)
})
