/*
 * Builds the complete record of a ten-day back programme. Its content sits in two tables, the pain
 * levels and the days, which are mapped into the diagnosis and the tasks, so most changes of
 * content are made there. One survey answer, pain_today, ties the parts together: it decides on
 * the question about painful areas and on the diagnosis level. Shared defaults, tasks and the
 * coach come from parts.ts, questions from surveyWriter, and the events and closing slides from
 * journeyWriter.
 */
import type { HealthProgramRecord } from '../../../../src/api-sdk/content/programs'
import { METER } from '../pictures/drawings'
import type { Pen, Texts } from '../write'
import { journeyWriter } from './journey'
import { bare, programWriter, skipDay as skip } from './parts'
import { surveyWriter } from './surveys'

/**
 * One row of the diagnosis table. The texts are still in both languages and are passed through say
 * only when the record is built.
 */
interface Level {
  /**
   * Lowest pain_today score that meets this level. There is no upper bound, so a high score meets
   * the lower levels too.
   */
  from: number
  title: Texts
  description: Texts
  tag: Texts
  /**
   * Copied unchanged into tagColor. The rows use names such as 'warning', not hex values like the
   * one in betterSleep's theme.
   */
  color: string
  /**
   * Name of a drawing, which is requested at 320 by 320.
   */
  mascot: string
  /**
   * Used for both gradientTextPosition and cursorPosition, so the text and the cursor move
   * together. It rises with the pain: 15, 50, then 85.
   */
  position: number
}

/**
 * Keep the rows from the highest from to the lowest. Each becomes a condition with a lower bound
 * only: a score of 8 meets >= 7, >= 4 and >= 0, a score of 5 meets the last two, and a score of 2
 * just the last. The strictest match therefore comes first only in this order. The row with 0 has
 * to remain, as scores below 4 meet no other.
 */
const levels: Level[] = [
  {
    from: 7,
    title: { fr: 'Votre dos demande de la douceur', en: 'Your back needs gentleness' },
    description: {
      fr: 'Commencez par les mouvements les plus lents.\nSi la douleur ne passe pas, parlez-en à un médecin.',
      en: 'Start with the slowest movements.\nIf the pain doesn’t ease, talk to a doctor.',
    },
    tag: { fr: 'Douleur forte', en: 'Strong pain' },
    color: 'pink',
    mascot: 'character-caring',
    position: 85,
  },
  {
    from: 4,
    title: { fr: 'Votre dos a besoin de bouger', en: 'Your back needs to move' },
    description: {
      fr: 'Un peu chaque jour aide plus qu’une longue séance.\nNous irons pas à pas.',
      en: 'A little every day helps more than one long session.\nWe’ll go step by step.',
    },
    tag: { fr: 'Douleur modérée', en: 'Moderate pain' },
    color: 'warning',
    mascot: 'character-attentive',
    position: 50,
  },
  {
    from: 0,
    title: { fr: 'Votre dos se porte bien', en: 'Your back is doing well' },
    description: {
      fr: 'Dix jours pour qu’il le reste.\nGardez les exercices qui vous plaisent.',
      en: 'Ten days to keep it that way.\nHold on to the exercises you like.',
    },
    tag: { fr: 'Peu ou pas de douleur', en: 'Little or no pain' },
    color: 'positive',
    mascot: 'character-calm',
    position: 15,
  },
]

/** Ten days, with an exercise of every kind. */
export function moveBetter(pen: Pen): HealthProgramRecord {
  const { say, picture } = pen
  // reasonsToQuit and the coach record are ready-made values, while task and reminder are
  // functions. task looks up its exercises in a list made during this call.
  const { task, reminder, noe, reasonsToQuit } = programWriter(pen)
  // checkup, reward and filmEvent are called further down with this programme's slugs.
  // postExerciseTexts is spread next to those events, and offBoarding is used whole.
  const { checkup, reward, filmEvent, postExerciseTexts, offBoarding } = journeyWriter(pen)
  // The variable name given to a question is what later conditions refer to. 'q-32' is written
  // with 'pain_today', so renaming it there means renaming it in the condition of 'q-34' and in
  // the diagnosis levels.
  const { choice, pain, backAreas, transition } = surveyWriter(pen)

  // Each row is a title followed by one or more exercise ids, and its position gives the day: the
  // first row becomes task 'mb-1', the tenth 'mb-10'. Moving a row therefore changes the id of its
  // task. An id that matches no exercise adds nothing to the day and raises no error, so check new
  // ones against programExercises. Several texts, the full title among them, say ten days and have
  // to follow if rows are added or removed.
  const days: [title: Texts, ...exerciseIds: string[]][] = [
    [{ fr: 'Réveiller le dos', en: 'Wake up your back' }, 'px-1', 'px-2'],
    [{ fr: 'Regarder ses journées', en: 'Look at your days' }, 'w-2'],
    [{ fr: 'Se reposer vraiment', en: 'Rest properly' }, 'v-1'],
    [{ fr: 'Une pause d’une respiration', en: 'A pause of one breath' }, 'b-2'],
    [{ fr: 'Les bons gestes', en: 'The right movements' }, 'a-4', 'i-1'],
    [{ fr: 'Lâcher prise', en: 'Let go' }, 'm-1'],
    [{ fr: 'Parler de ce qui pèse', en: 'Talk about what weighs on you' }, 'ai-1'],
    [{ fr: 'Comprendre pourquoi', en: 'Understand why' }, 'e-1'],
    [{ fr: 'Choisir une habitude', en: 'Choose a habit' }, 'w-3'],
    [{ fr: 'Libérer la nuque', en: 'Free your neck' }, 'px-3'],
  ]

  // Order matters in three places below. 'q-32' comes before 'q-34', whose condition pain_today >
  // 0 needs its answer and fails for a score of 0. That condition is written after the spread of
  // backAreas, so that it replaces any the helper sets. In the tasks, index is 0 and thus falsy
  // for the first day alone, which is how only 'mb-1' gets a feedback question. The reminder's tag
  // and the schedule's notificationTags are both 'daily' and should change together.
  return {
    ...bare,
    id: 'hp-3',
    slug: 'move-better',
    spaceSlug: 'back-pain',
    title: say({ fr: 'Bouger mieux', en: 'Move better' }),
    fullTitle: say({ fr: 'Bouger mieux en dix jours', en: 'Move better in ten days' }),
    icon: picture('icon-move', 96, 96),
    enrollmentCardCover: picture('lunge'),
    presentation: {
      id: 'hp-3-presentation',
      title: say({
        fr: 'Dix jours pour bouger sans y penser',
        en: 'Ten days to move without a second thought',
      }),
      video: null,
      videoPreviewPicture: null,
      testimonial: {
        content: say({
          fr: 'Je porte de nouveau mes courses sans appréhension.',
          en: 'I carry my shopping again without worrying.',
        }),
        author: 'Karim, 52',
      },
    },
    coaches: [noe],
    promotionalCardTitle: say({ fr: 'Dix jours pour bouger mieux', en: 'Ten days to move better' }),
    startCardCoverPicture: picture('lunge'),
    startCardTitle: say({
      fr: 'Un exercice par jour, de toutes sortes',
      en: 'An exercise a day, of every kind',
    }),
    coachCardTitle: say({ fr: 'Écrire à {{ coach_name }}', en: 'Write to {{ coach_name }}' }),
    clinicMedicalAdminSpecialty: 'physiotherapist',
    clinicConversationSpecialty: 'physiotherapy',
    clinicConversationTopic: 'muscle_joint_pain',
    surveyMedicalProfileSourceType: 'move_better_survey',
    iconCode: 'MoveBetter',
    achievementCode: 'move_better_completed',

    surveyItems: [
      choice(
        'q-31',
        { fr: 'Depuis quand votre dos vous gêne-t-il ?', en: 'How long has your back bothered you?' },
        'back_pain_duration',
        [
          ['days', { fr: 'Quelques jours', en: 'A few days' }],
          ['weeks', { fr: 'Quelques semaines', en: 'A few weeks' }],
          ['months', { fr: 'Plus de trois mois', en: 'More than three months' }],
        ],
      ),
      pain(
        'q-32',
        {
          fr: 'À combien estimez-vous votre douleur *aujourd’hui* ?',
          en: 'How strong is your pain *today*?',
        },
        'pain_today',
      ),
      transition(
        'q-33',
        {
          fr: 'Le dos récupère mieux quand il bouge.',
          en: 'A back recovers better when it moves.',
        },
        { fr: 'Continuer', en: 'Continue' },
        { emoji: '🌱', quoteAuthor: 'Noé Garnier' },
      ),
      {
        ...backAreas('q-34', { fr: 'Où avez-vous mal ?', en: 'Where does it hurt?' }, 'pain_areas'),
        condition: 'pain_today > 0',
      },
    ],
    surveyDiagnosis: {
      gradientTextImage: picture('meter', 320, 140),
      gradientTextUpperCurvePath: METER.upper,
      gradientTextLowerCurvePath: METER.lower,
      levels: levels.map(({ from, title, description, tag, color, mascot, position }) => ({
        condition: `pain_today >= ${from}`,
        title: say(title),
        description: say(description),
        tagText: say(tag),
        tagColor: color,
        tumbitPicture: picture(mascot, 320, 320),
        gradientTextPosition: position,
        cursorPosition: position,
      })),
      buttonLabel: say({ fr: 'Continuer', en: 'Continue' }),
    },
    postSurveyFlow: {
      title: say({ fr: 'Dix jours, pas à pas', en: 'Ten days, step by step' }),
      introStepMessage: say({
        fr: 'Voici votre chemin, {{ name }} : un exercice par jour.',
        en: 'Here is your path, {{ name }}: an exercise a day.',
      }),
      coachStepMessage: say({
        fr: 'Je suis {{ coach_name }}, kinésithérapeute. Écrivez-moi quand vous voulez.',
        en: 'I’m {{ coach_name }}, a physiotherapist. Write to me whenever you like.',
      }),
      coachStepMedicalAdminId: null,
      rewardStepMessage: say({
        fr: 'Au bout, une nouvelle icône pour votre application.',
        en: 'At the end, a new icon for your app.',
      }),
      day1StepMessage: say({
        fr: 'On commence en douceur.',
        en: 'Let’s start gently.',
      }),
    },

    tasks: days.map(([title, ...exerciseIds], index) =>
      task(
        `mb-${index + 1}`,
        { title, skip },
        exerciseIds,
        index
          ? {}
          : {
              feedback: {
                id: 'mb-1-feedback',
                question: say({ fr: 'Comment était ce premier jour ?', en: 'How was this first day?' }),
                answers: [
                  { id: 'easy', title: say({ fr: 'Facile', en: 'Easy' }) },
                  { id: 'right', title: say({ fr: 'Juste bien', en: 'Just right' }) },
                  { id: 'hard', title: say({ fr: 'Difficile', en: 'Hard' }) },
                ],
              },
            },
      ),
    ),

    notifications: {
      startsOnDay: 1,
      schedule: [{ daysOfInactivity: 0, usesRemindersFromActiveTask: false, notificationTags: 'daily' }],
      reminders: [
        reminder(
          'r-31',
          { fr: 'Votre dos vous attend', en: 'Your back is waiting' },
          { fr: 'Cinq minutes suffisent.', en: 'Five minutes are enough.' },
          'daily',
        ),
      ],
    },
    postExerciseFlow: {
      ...postExerciseTexts,
      events: [checkup('checkup', '3d'), filmEvent('video', '50%'), reward('reward')],
    },
    offBoardingFlow: offBoarding,
    reasonToQuitGenericFeedbacks: reasonsToQuit,
  }
}
