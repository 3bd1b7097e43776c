/*
 * Builds the complete record of a two-evening sleep programme from one pen. The shared defaults
 * are laid down first and the programme's own fields replace them: a dark animated theme, one
 * survey question, a welcome video and two tasks. Tasks go through programWriter, which turns
 * exercise ids into full exercise records, while the question comes from surveyWriter. Coaches,
 * notifications and the post-exercise and off-boarding flows aren't set, so they keep their empty
 * defaults.
 */
import type { HealthProgramRecord } from '../../../../src/api-sdk/content/programs'
import type { Pen } from '../write'
import { bare, programWriter } from './parts'
import { surveyWriter } from './surveys'

/** Two evenings in the dark, without a coach: both may be done at once. */
export function betterSleep(pen: Pen): HealthProgramRecord {
  const { say, picture } = pen
  // The ids 'm-1' and 'b-2' below are looked up in the exercise list that programWriter builds
  // before it hands back task. Neither call passes a skip text, so both tasks get a null skipCta.
  const { task } = programWriter(pen)
  // bare has to stay first, because a later key wins in an object literal. Spread at the end, it
  // would turn theme back to null, allowBingeing back to false and postSurveyVideos back to an
  // empty list.
  return {
    ...bare,
    id: 'hp-2',
    slug: 'better-sleep',
    spaceSlug: 'sleep',
    title: say({ fr: 'Mieux dormir', en: 'Sleep better' }),
    fullTitle: say({ fr: 'Retrouver des nuits calmes', en: 'Find calm nights again' }),
    icon: picture('icon-sleep', 96, 96),
    theme: {
      isDarkTheme: true,
      backgroundColor: pen.color('#0c0a66'),
      backgroundImage: picture('night-sky', 390, 844),
      supportedInputs: 'enter_intro, leave_intro, enter_survey, leave_survey, survey_progress',
      animations: [
        {
          id: 'hp-2-stars',
          animation: pen.file('stars.riv'),
          artboardName: 'Stars',
          stateMachineName: 'Night',
          fit: 'cover',
          alignment: 'topCenter',
          isForegroundLayer: false,
        },
      ],
      breathingAnimation: null,
      meditationAnimation: null,
    },
    recommendationConditions: [{ level: 'medium', condition: "sleep_quality == 'bad'" }],
    promotionalCardTitle: say({
      fr: 'Des nuits plus calmes, {{ name }} ?',
      en: 'Calmer nights, {{ name }}?',
    }),
    startCardCoverPicture: picture('night'),
    startCardTitle: say({ fr: 'Retrouvez le sommeil', en: 'Get your sleep back' }),
    clinicMedicalAdminSpecialty: 'psychologist',
    clinicConversationSpecialty: 'psychology',
    clinicConversationTopic: 'sleep',
    surveyMedicalProfileSourceType: 'better_sleep_program',
    allowBingeing: true,
    surveyItems: [
      surveyWriter(pen).choice(
        'q-21',
        { fr: 'Combien de nuits difficiles par semaine ?', en: 'How many difficult nights a week?' },
        'bad_nights',
        [
          ['1', { fr: 'Une ou deux', en: 'One or two' }],
          ['3', { fr: 'Trois ou plus', en: 'Three or more' }],
        ],
      ),
    ],
    postSurveyVideos: [
      {
        id: 'hp-2-welcome',
        condition: null,
        previewPicture: picture('night'),
        video: pen.video('better-sleep-welcome', 20),
        videoTitle: say({ fr: 'Bienvenue', en: 'Welcome' }),
        videoSubtitle: say({ fr: 'Comment se passent les deux soirs', en: 'How the two evenings go' }),
        buttonTitle: say({ fr: 'Commencer le premier soir', en: 'Start the first evening' }),
      },
    ],
    tasks: [
      task('t-21', { title: { fr: 'Ralentir', en: 'Slow down' } }, ['m-1']),
      task('t-22', { title: { fr: 'Respirer', en: 'Breathe' } }, ['b-2']),
    ],
  }
}
