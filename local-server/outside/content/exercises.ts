import type {
  BreathingSequenceStep,
  StandaloneBreathingExerciseRecord,
  StandaloneExerciseCategory,
  StandaloneMeditationExerciseRecord,
} from '../../../src/api-sdk/content/exercises'
import { articles } from './articles'
import type { Pen, Tag, Texts } from './write'

interface Breathing {
  id: string
  slug: string
  title: Texts
  content: Texts
  tags: Tag[]
  rhythm: BreathingSequenceStep
}

const breathing: Breathing[] = [
  {
    id: 'b-1',
    slug: 'box-breathing',
    title: {
      fr: 'Respiration carrée',
      en: 'Box breathing',
      nl: 'Vierkante ademhaling',
      es: 'Respiración cuadrada',
    },
    content: {
      fr: 'Quatre secondes pour inspirer, quatre pour garder l’air, quatre pour expirer, quatre pour attendre. Ce rythme régulier aide à calmer le corps avant un moment difficile.',
      en: 'Four seconds to breathe in, four to hold, four to breathe out, four to wait. This steady rhythm helps your body settle before a difficult moment.',
      nl: 'Vier seconden inademen, vier vasthouden, vier uitademen, vier wachten. Dit rustige ritme helpt je lichaam te ontspannen voor een moeilijk moment.',
      es: 'Cuatro segundos para inspirar, cuatro para mantener el aire, cuatro para espirar y cuatro de pausa. Este ritmo ayuda a calmar el cuerpo antes de un momento difícil.',
    },
    tags: ['stress'],
    rhythm: { repetitions: 15, inhale: 4, inhaleHold: 4, exhale: 4, exhaleHold: 4 },
  },
  {
    id: 'b-2',
    slug: 'one-breath',
    title: { fr: 'Une respiration', en: 'One breath', nl: 'Eén ademhaling', es: 'Una respiración' },
    content: {
      fr: 'Une seule respiration, le temps de revenir à vous.',
      en: 'A single breath, just enough to come back to yourself.',
      nl: 'Eén enkele ademhaling, net genoeg om tot jezelf te komen.',
      es: 'Una sola respiración, lo justo para volver a ti.',
    },
    tags: ['stress'],
    rhythm: { repetitions: 1, inhale: 1, inhaleHold: 0, exhale: 2, exhaleHold: 0 },
  },
  {
    // The shortcut on the phone's home screen opens this one.
    id: '148644817',
    slug: 'slow-breathing',
    title: {
      fr: 'Respiration lente',
      en: 'Slow breathing',
      nl: 'Trage ademhaling',
      es: 'Respiración lenta',
    },
    content: {
      fr: 'Six respirations par minute, pendant deux minutes.',
      en: 'Six breaths a minute, for two minutes.',
      nl: 'Zes ademhalingen per minuut, twee minuten lang.',
      es: 'Seis respiraciones por minuto, durante dos minutos.',
    },
    tags: ['stress'],
    rhythm: { repetitions: 12, inhale: 4, inhaleHold: 0, exhale: 6, exhaleHold: 0 },
  },
]

interface Meditation {
  id: string
  slug: string
  title: Texts
  content: Texts
  tags: Tag[]
  minutes: number
  seconds: number
}

const meditations: Meditation[] = [
  {
    id: 'm-1',
    slug: 'letting-go',
    title: { fr: 'Lâcher prise', en: 'Letting go', nl: 'Loslaten', es: 'Soltar' },
    content: {
      fr: 'Installez-vous dans un endroit calme, assis ou allongé. Fermez les yeux et laissez-vous guider.',
      en: 'Settle somewhere quiet, sitting or lying down. Close your eyes and let the voice guide you.',
      nl: 'Zoek een rustige plek, zittend of liggend. Sluit je ogen en laat je begeleiden.',
      es: 'Busca un lugar tranquilo, sentado o tumbado. Cierra los ojos y déjate guiar.',
    },
    tags: ['stress', 'sleep'],
    minutes: 12,
    seconds: 30,
  },
  {
    id: 'm-2',
    slug: 'short-pause',
    title: { fr: 'Une courte pause', en: 'A short pause', nl: 'Een korte pauze', es: 'Una pausa corta' },
    content: {
      fr: 'Vingt secondes pour relâcher les épaules.',
      en: 'Twenty seconds to let your shoulders drop.',
      nl: 'Twintig seconden om je schouders te laten zakken.',
      es: 'Veinte segundos para relajar los hombros.',
    },
    tags: ['stress'],
    minutes: 0,
    seconds: 20,
  },
]

export function exercises(pen: Pen) {
  const { say, picture, filterTags, color, rich } = pen
  return {
    breathing: breathing.map(
      ({ id, slug, title, content, tags, rhythm }): StandaloneBreathingExerciseRecord => ({
        __typename: 'StandaloneBreathingExerciseRecord',
        id,
        slug,
        title: say(title),
        iconName: 'Wind',
        thumbnail: picture('breathing'),
        breathingSequence: [rhythm],
        filterTags: filterTags(...tags),
        content: rich(content),
        backgroundGradientColorTop: color('#1c6e67'),
        backgroundGradientColorBottom: color('#2f33a8'),
      }),
    ),
    meditations: meditations.map(
      ({ id, slug, title, content, tags, minutes, seconds }): StandaloneMeditationExerciseRecord => ({
        __typename: 'StandaloneMeditationExerciseRecord',
        id,
        slug,
        title: say(title),
        iconName: 'Lotus',
        thumbnail: picture('meditation'),
        duration: `${minutes}:${String(seconds).padStart(2, '0')}`,
        durationInProgram: null,
        filterTags: filterTags(...tags),
        audio: pen.sound(slug, minutes * 60 + seconds),
        audioInProgram: null,
        content: rich(content),
        backgroundGradientColorTop: color('#2f33a8'),
        backgroundGradientColorBottom: color('#66002b'),
      }),
    ),
    videos: [
      pen.film(
        'v-1',
        { fr: 'Mieux dormir', en: 'Sleep better', nl: 'Beter slapen', es: 'Dormir mejor' },
        250,
        'night',
        'sleep',
      ),
      // The shortcut on the phone's home screen opens this one.
      pen.film(
        'TKPOPfVKQDWGDkCNLio9qQ',
        {
          fr: 'Deux minutes pour souffler',
          en: 'Two minutes to breathe',
          nl: 'Twee minuten om op adem te komen',
          es: 'Dos minutos para respirar',
        },
        120,
        'breathing',
        'stress',
      ),
    ],
  }
}

/** The library of exercises. One may stand in several categories. */
export function exerciseCategories(pen: Pen): StandaloneExerciseCategory[] {
  const all = [...exercises(pen).breathing, ...exercises(pen).meditations, ...articles(pen)]
  const named = (...ids: string[]) => ids.flatMap((id) => all.filter((one) => one.id === id))
  return [
    {
      id: '148536068',
      title: pen.say({ fr: 'Souffler', en: 'Take a breath', nl: 'Op adem komen', es: 'Respirar' }),
      exercises: named('b-1', 'b-2', 'm-1', 'm-2', 'a-2'),
    },
    {
      id: 'cat-sleep',
      title: pen.say({ fr: 'S’endormir', en: 'Fall asleep', nl: 'In slaap vallen', es: 'Dormirse' }),
      exercises: named('m-1'),
    },
  ]
}
