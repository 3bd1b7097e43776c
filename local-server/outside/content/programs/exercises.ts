/*
 * Supplies the exercises that programme tasks can refer to by id. Two local builders, one for
 * videos and one for written exercises, fill in the fixed fields of a record, and three other
 * kinds are spelled out in full. The result is joined with breathing exercises, meditations,
 * videos and articles from the neighbouring modules, and programWriter in parts.ts searches that
 * joined list. A separate export narrows the programme-only exercises down to the video ones.
 * Nothing is cached here: each call builds its records again from the pen it is given.
 */
import type {
  ExerciseRecord,
  WrittenExerciseQuestion,
} from '../../../../src/api-sdk/content/programExercises'
import { articles } from '../articles'
import { exercises } from '../exercises'
import type { Pen, Texts } from '../write'

/**
 * Picks the video member out of the ExerciseRecord union by its __typename, so that the overrides
 * given to the video builder are checked against the fields of that one kind.
 */
type VideoExercise = Extract<ExerciseRecord, { __typename: 'HealthProgramExerciseRecord' }>

/**
 * The short form in which a written exercise's question is typed below. Its id isn't a field: it
 * is the key under which the question stands in the questions object. Optional fields left out
 * here become null or an empty list in the finished record.
 */
interface Question {
  title: Texts
  subtitle?: Texts
  emoji?: string
  placeholder?: Texts
  acknowledgement?: Texts
  /** A text that can be chosen, and the question that it leads to. */
  answers?: [Texts, next?: string][]
  /**
   * Suggestions for a free-text reply. They become preFilledFreeTextAnswers and, unlike answers,
   * carry no link to another question.
   */
  readyMade?: Texts[]
  /**
   * The question that follows whatever is replied. Below, questions with answers put the link on
   * each answer instead, and a question with neither kind of link ends the exercise, as 'w-2-plan'
   * does.
   */
  next?: string
}

/** What only programmes have: exercises to follow, to write, to read and to talk about. */
function ownExercises(pen: Pen) {
  // These are taken off pen and called as plain functions, without pen as their this. Video and
  // music go through pen itself.
  const { say, picture, filterTags, rich } = pen

  // The id serves twice, as the record's id and as the name handed to pen.video, so renaming an
  // exercise also changes which video is asked for. Section starts come from their position: the
  // first is 0 and the second 10, whatever the length of the video. more is spread last and so
  // replaces any default, which is how 'px-1' gets its music and 'px-2' its demo.
  const video = (
    id: string,
    title: Texts,
    still: string,
    seconds: number,
    sections: [Texts, Texts],
    more: Partial<VideoExercise> = {},
  ): VideoExercise => ({
    __typename: 'HealthProgramExerciseRecord',
    id,
    title: say(title),
    thumbnail: picture(still),
    contentType: null,
    filterTags: filterTags('back'),
    subtitle: null,
    extraInfo: null,
    countdownText: say({ fr: 'En place', en: 'Get ready' }),
    video: pen.video(id, seconds, still),
    musicTrack: null,
    musicTrackVolume: 0.4,
    freezeDuration: '0:03',
    showCountdown: true,
    showTime: true,
    sections: sections.map((section, index) => ({ title: say(section), start: index * 10 })),
    demo: null,
    ...more,
  })

  // steps is typed by hand because it can't be read off the number of questions. 'w-2' holds four
  // questions but has 3 steps: a reader goes from 'w-2-where' to either 'w-2-work' or 'w-2-home',
  // then to 'w-2-plan'. Questions come out in the order in which their keys are written; keys that
  // are whole numbers would break this, since JavaScript lists those first. The __typename needs
  // its as const, or it would widen to string and no longer fit the union.
  const written = (
    id: string,
    title: Texts,
    minutes: number,
    steps: number,
    questions: Record<string, Question>,
  ) => ({
    __typename: 'HealthProgramWrittenExerciseRecord' as const,
    id,
    title: say(title),
    thumbnail: picture('notebook'),
    duration: `${minutes} min`,
    numberSteps: steps,
    questions: Object.entries(questions).map(([questionId, one]): WrittenExerciseQuestion => {
      // Turns a text that was left out into null, so the field is present in the record in either
      // case.
      const maybe = (texts?: Texts) => (texts ? say(texts) : null)
      // A link is an object holding only the id of the next question, or null where the path
      // stops. The id must match a key of the same questions object, as it is copied without being
      // looked up.
      const link = (next?: string) => (next ? { id: next } : null)
      // Links are written at two levels. In 'w-2-where' each answer has its own followUpQuestion
      // and the question's is null; in 'w-2-home' there are no answers, so the question itself
      // leads to 'w-2-plan'.
      return {
        id: questionId,
        title: say(one.title),
        subtitle: maybe(one.subtitle),
        emoji: one.emoji ?? null,
        submitCta: null,
        freeTextAnswerPlaceholder: maybe(one.placeholder),
        acknowledgementParagraph: maybe(one.acknowledgement),
        answers: (one.answers ?? []).map(([text, next]) => ({
          title: say(text),
          followUpQuestion: link(next),
        })),
        preFilledFreeTextAnswers: (one.readyMade ?? []).map((text) => ({ title: say(text) })),
        followUpQuestion: link(one.next),
      }
    }),
  })

  // Shared as plain Texts and not yet passed through say; the builders do that each time they use
  // it.
  const write: Texts = { fr: 'Écrivez quelques mots', en: 'Write a few words' }
  // Goes with left as the two sections of 'px-2' and 'px-3', right side first.
  const right: Texts = { fr: 'Côté droit', en: 'Right side' }
  const left: Texts = { fr: 'Côté gauche', en: 'Left side' }

  // Tasks name these entries by id, so changing an id here means changing it in the programme that
  // lists it. satisfies checks each entry against ExerciseRecord while keeping the narrower types
  // that the builders return.
  return [
    video(
      'px-1',
      { fr: 'Chat et vache', en: 'Cat and cow' },
      'cat',
      95,
      [
        { fr: 'Dos rond', en: 'Round your back' },
        { fr: 'Dos creux', en: 'Arch your back' },
      ],
      { musicTrack: pen.music('calm', 95) },
    ),
    video('px-2', { fr: 'Étirement du psoas', en: 'Hip flexor stretch' }, 'lunge', 120, [right, left], {
      demo: {
        title: say({ fr: 'Regardez d’abord le mouvement', en: 'Watch the movement first' }),
        video: pen.video('px-2-demo', 20, 'lunge'),
      },
    }),
    video('px-3', { fr: 'Rotation de la nuque', en: 'Neck rotation' }, 'neck', 80, [right, left]),

    written('w-1', { fr: 'Faire le point', en: 'Take stock' }, 5, 2, {
      'w-1-change': {
        title: { fr: 'Qu’est-ce qui a changé ?', en: 'What has changed?' },
        placeholder: write,
        acknowledgement: {
          fr: 'Rien encore ? Le dos prend souvent plus d’une semaine.',
          en: 'Nothing yet? Backs often take more than a week.',
        },
        readyMade: [
          { fr: 'Je dors mieux', en: 'I sleep better' },
          { fr: 'Je bouge plus', en: 'I move more' },
        ],
        next: 'w-1-keep',
      },
      'w-1-keep': {
        title: { fr: 'Que voulez-vous garder ?', en: 'What do you want to keep?' },
        placeholder: write,
      },
    }),
    written('w-2', { fr: 'Regarder ses journées', en: 'Look at your days' }, 4, 3, {
      'w-2-where': {
        title: { fr: 'Où votre dos vous gêne-t-il le plus ?', en: 'Where does your back bother you most?' },
        emoji: '🗓️',
        answers: [
          [{ fr: 'Au travail', en: 'At work' }, 'w-2-work'],
          [{ fr: 'À la maison', en: 'At home' }, 'w-2-home'],
        ],
      },
      'w-2-work': {
        title: {
          fr: 'Combien de temps restez-vous assis d’affilée ?',
          en: 'How long do you sit at a stretch?',
        },
        emoji: '💻',
        answers: [
          [{ fr: 'Moins d’une heure', en: 'Less than an hour' }, 'w-2-plan'],
          [{ fr: 'Plus d’une heure', en: 'More than an hour' }, 'w-2-plan'],
        ],
      },
      'w-2-home': {
        title: { fr: 'À quel moment ?', en: 'At what moment?' },
        emoji: '🏡',
        placeholder: write,
        readyMade: [
          { fr: 'Au lever', en: 'When I get up' },
          { fr: 'En portant', en: 'When I carry things' },
        ],
        next: 'w-2-plan',
      },
      'w-2-plan': {
        title: { fr: 'Qu’essayez-vous demain, {{ name }} ?', en: 'What will you try tomorrow, {{ name }}?' },
        subtitle: { fr: 'Une petite chose suffit.', en: 'One small thing is enough.' },
        emoji: '🌱',
        placeholder: write,
        acknowledgement: { fr: 'Vous y penserez en chemin.', en: 'It will come to you on the way.' },
      },
    }),
    written('w-3', { fr: 'Une chose à garder', en: 'One thing to keep' }, 2, 1, {
      'w-3-keep': {
        title: {
          fr: 'Quel geste voulez-vous garder après ces dix jours ?',
          en: 'Which habit do you want to keep after these ten days?',
        },
        emoji: '✍️',
        placeholder: write,
      },
    }),

    {
      __typename: 'StandaloneInfographicRecord',
      id: 'i-1',
      title: say({ fr: 'Deux gestes de tous les jours', en: 'Two everyday movements' }),
      description: say({
        fr: 'Assis, les pieds à plat et l’écran à hauteur des yeux. Pour porter, pliez les genoux.',
        en: 'When you sit, feet flat and the screen at eye level. When you lift, bend your knees.',
      }),
      thumbnail: picture('desk'),
      duration: '1 min',
      contentType: null,
      slides: [picture('desk'), picture('lift')],
    },
    {
      __typename: 'StandaloneAiExerciseRecord',
      id: 'ai-1',
      title: say({ fr: 'Parler de ce qui pèse', en: 'Talk about what weighs on you' }),
      description: say({
        fr: 'Un échange écrit avec notre assistant, pour y voir plus clair.',
        en: 'A written exchange with our assistant, to see things more clearly.',
      }),
      thumbnail: picture('talk'),
      duration: '7 min',
      contentType: null,
      filterTags: filterTags('stress'),
      extraInfo: null,
      exerciseType: 2,
      debugPrompt: null,
      initialMessage: say({
        fr: 'Bonjour {{ name }}. Qu’est-ce qui vous a pesé cette semaine ?',
        en: 'Hello {{ name }}. What has weighed on you this week?',
      }),
    },
    {
      __typename: 'HealthProgramEducationExerciseRecord',
      id: 'e-1',
      title: say({ fr: 'Pourquoi bouger soulage', en: 'Why moving helps' }),
      thumbnail: picture('back'),
      duration: '3 min',
      educationalContent: rich({
        fr: 'Un muscle qui bouge reçoit plus de sang, et un dos qui bouge envoie moins de signaux de douleur.\n\n## En pratique\n\n- Levez-vous toutes les heures.\n- Marchez dix minutes après le déjeuner.\n\n> Le meilleur mouvement est celui que vous referez demain.',
        en: 'A muscle that moves gets more blood, and a back that moves sends fewer signals of pain.\n\n## In practice\n\n- Get up every hour.\n- Walk for ten minutes after lunch.\n\n> The best movement is the one you’ll do again tomorrow.',
      }),
      completeCta: say({ fr: 'J’ai lu', en: 'I’ve read it' }),
      author: {
        name: 'Noé Garnier',
        specialty: say({ fr: 'Kinésithérapeute', en: 'Physiotherapist' }),
        avatar: picture('ma-2', 288, 288),
      },
    },
  ] satisfies ExerciseRecord[]
}

/** All that a task may hold. */
export function programExercises(pen: Pen): ExerciseRecord[] {
  // These three lists and the articles also serve as a source for tasks: moveBetter asks for
  // 'v-1', 'b-2', 'a-4' and 'm-1', none of which is among the programme-only exercises above.
  const { breathing, meditations, videos } = exercises(pen)
  // Ids have to be unique across the whole joined list. The lookup in programWriter keeps every
  // match, so two entries with the same id would both land in the task.
  return [...ownExercises(pen), ...breathing, ...meditations, ...videos, ...articles(pen)]
}

/**
 * Leaves out the videos that come from the neighbouring exercises module, as it filters only the
 * programme-only list. What remains is 'px-1', 'px-2' and 'px-3', in that order.
 */
export const videoExercises = (pen: Pen) =>
  ownExercises(pen).filter((one) => one.__typename === 'HealthProgramExerciseRecord')
