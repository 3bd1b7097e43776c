import type { Feature, LoadScreen } from '@/shared/common-mobile/app/feature'
import { memberLink } from '../../../links/memberLink'

// Answers and result are in the flow's context: no parameter tells of anybody's eyes.
export interface EyeTestSteps {
  AcuityIntroduction: undefined
  AcuityStory: undefined
  AcuitySurveyEyesight: undefined
  AcuitySurveyNeedFollowUp: undefined
  AcuitySurveyDiabetes: undefined
  AcuitySurveyConclusions: undefined
  AcuitySetupGlasses: undefined
  AcuityPrepareRotatingTest: undefined
  AcuityChooseDistanceSetupFlow: undefined
  AcuityHeelToToeStory: undefined
  AcuitySetupRemoveShoes: undefined
  AcuitySetupShoeSize: undefined
  AcuitySetupPhoneVertical: undefined
  AcuitySetupDistanceManual: undefined
  AcuityPrepareDistanceAutomatic: undefined
  AcuitySetupDistanceAutomatic: undefined
  AcuityRotatingTestFlow: undefined
  AcuitySnellenTestFlow: undefined
  AcuityResults: undefined
  AcuityError: undefined
  AcuityHelp: { slug?: string } | undefined
  AcuityDebug: undefined
  AcuitySpeechRecognitionDebug: undefined
}

interface Routes extends EyeTestSteps {
  EyecareAcuity: undefined
  AcuityDistanceDetectorDebugger: undefined
}

const step = (load: LoadScreen) => ({ load, in: 'EyecareAcuity' })
/** A step that only members with certain answers see. */
const privateStep = (load: LoadScreen) => ({ ...step(load), trackedAs: 'EyecareAcuity' })

/** A test of the member's eyes at home: the phone listens to what they read three metres away. */
export const eyeTest: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: {
    EyecareAcuity: () => import('./EyeTestNavigator'),
    AcuityIntroduction: step(() => import('./questions/IntroductionScreen')),
    AcuityStory: step(() => import('./questions/StoryScreen')),
    AcuitySurveyEyesight: step(() => import('./questions/EyesightScreen')),
    AcuitySurveyNeedFollowUp: step(() => import('./questions/FollowUpScreen')),
    AcuitySurveyDiabetes: step(() => import('./questions/DiabetesScreen')),
    AcuitySurveyConclusions: privateStep(() => import('./questions/ConclusionsScreen')),
    AcuitySetupGlasses: privateStep(() => import('./distance/GlassesScreen')),
    AcuityPrepareRotatingTest: step(() => import('./e-test/PrepareScreen')),
    AcuityChooseDistanceSetupFlow: step(() => import('./distance/ChooseSetupScreen')),
    AcuityHeelToToeStory: step(() => import('./distance/HeelToToeStoryScreen')),
    AcuitySetupRemoveShoes: step(() => import('./distance/RemoveShoesScreen')),
    AcuitySetupShoeSize: step(() => import('./distance/ShoeSizeScreen')),
    AcuitySetupPhoneVertical: step(() => import('./distance/PhoneUprightScreen')),
    AcuitySetupDistanceManual: step(() => import('./distance/DistanceByHandScreen')),
    AcuityPrepareDistanceAutomatic: step(() => import('./camera-distance/PrepareScreen')),
    AcuitySetupDistanceAutomatic: step(() => import('./camera-distance/DistanceByCameraScreen')),
    AcuityRotatingTestFlow: step(() => import('./e-test/ETestScreen')),
    AcuitySnellenTestFlow: step(() => import('./letters-test/LettersTestScreen')),
    AcuityResults: step(() => import('./result/ResultScreen')),
    AcuityError: step(() => import('./result/TestErrorScreen')),
    AcuityHelp: { ...step(() => import('./help/HelpScreen')), trackingId: (params) => params?.slug },
    AcuityDebug: step(() => import('./help/DebugScreen')),
    AcuitySpeechRecognitionDebug: step(() => import('./help/SpeechDebugScreen')),
    AcuityDistanceDetectorDebugger: () => import('./camera-distance/DistanceDebugScreen'),
  },
  links: [memberLink('eyecareAcuityLink', '/eyecare/acuity', { name: 'EyecareAcuity' })],
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
