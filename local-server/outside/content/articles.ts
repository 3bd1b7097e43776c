import type {
  ArticleBlock,
  PreventionArticleVideoLessonRecord,
} from '../../../src/api-sdk/content/articleSummary'
import type { PreventionArticleRecord } from '../../../src/api-sdk/content/prevention'
import type { Pen, Tag, Texts } from './write'

interface Article {
  id: string
  title: Texts
  body: Texts
  space: { id: string; slug: string }
  tag: Tag
  picture: string
  isSigned?: boolean
  lessons?: { id: string; title: Texts; seconds: number; still: string }[]
  /** Folded at first. */
  advice?: { title: Texts; body: Texts }
  /** Each leads to a screen of the app, and "KivoMap" to the doctors of a speciality. */
  buttons?: { title: Texts; screenName: string; specialty?: string }[]
  coverageCategory?: string
}

const sleep = { id: 'sp-2', slug: 'sleep' }

const written: Article[] = [
  {
    id: 'a-1',
    title: { fr: 'Bien dormir, ça s’apprend', en: 'You can learn to sleep well' },
    body: {
      fr: 'Trois courtes leçons pour retrouver un rythme. Une par jour suffit.',
      en: 'Three short lessons to find your rhythm again. One a day is enough.',
    },
    space: sleep,
    tag: 'sleep',
    picture: 'night',
    lessons: [
      { id: 'l-1', title: { fr: 'La bonne heure', en: 'The right time' }, seconds: 62, still: 'clock' },
      { id: 'l-2', title: { fr: 'Les écrans', en: 'Screens' }, seconds: 75, still: 'phone' },
      { id: 'l-3', title: { fr: 'La sieste', en: 'Naps' }, seconds: 58, still: 'nap' },
    ],
    // A lesson on screens is the moment to think of one's eyes.
    buttons: [
      { title: { fr: 'Tester votre vue', en: 'Test your eyesight' }, screenName: 'EyecareAcuity' },
      { title: { fr: 'Voir les lunettes', en: 'See our glasses' }, screenName: 'EyewearJourney' },
    ],
  },
  {
    id: 'a-2',
    title: { fr: 'Se rendormir la nuit', en: 'Getting back to sleep' },
    body: {
      fr: 'Se réveiller la nuit est normal : cela nous arrive à tous, plusieurs fois, sans que nous nous en souvenions.\n\n## Si le sommeil ne revient pas\n\n- Ne regardez pas l’heure.\n- Levez-vous après vingt minutes, et lisez à une lumière douce.\n- Recouchez-vous quand vos paupières sont lourdes.\n\n> Le lit est fait pour dormir, pas pour attendre.',
      en: 'Waking up at night is normal: it happens to all of us, several times, without our remembering it.\n\n## If sleep doesn’t come back\n\n- Don’t look at the time.\n- Get up after twenty minutes, and read in a soft light.\n- Go back to bed when your eyelids are heavy.\n\n> The bed is for sleeping, not for waiting.',
    },
    space: sleep,
    tag: 'sleep',
    picture: 'window',
    isSigned: true,
    buttons: [
      {
        title: { fr: 'Trouver un médecin généraliste', en: 'Find a GP' },
        screenName: 'KivoMap',
        specialty: 'Généraliste',
      },
      // Editors mistype, and name screens that this version of the app doesn't have.
      { title: { fr: 'Tenir un journal du sommeil', en: 'Keep a sleep diary' }, screenName: 'SleepDiary' },
    ],
    coverageCategory: 'alternative_medicine',
  },
  {
    id: 'a-3',
    title: { fr: 'Le café, jusqu’à quelle heure ?', en: 'Coffee: until what time?' },
    body: {
      fr: 'La moitié de la caféine est encore là cinq heures après la tasse. Si vous dormez mal, essayez deux semaines sans café après 14 heures.',
      en: 'Half of the caffeine is still there five hours after the cup. If you sleep badly, try two weeks without coffee after 2 p.m.',
    },
    space: sleep,
    tag: 'sleep',
    picture: 'cup',
  },
  {
    id: 'a-4',
    title: { fr: 'Comprendre son dos', en: 'Understand your back' },
    body: {
      fr: 'Un dos qui fait mal n’est presque jamais un dos abîmé. Bouger un peu, souvent, est ce qui aide le plus.',
      en: 'A back that hurts is hardly ever a damaged back. Moving a little, often, is what helps most.',
    },
    space: { id: 'sp-1', slug: 'back-pain' },
    tag: 'back',
    picture: 'back',
    advice: {
      title: { fr: 'Quand voir un médecin ?', en: 'When should I see a doctor?' },
      body: {
        fr: 'Si la douleur descend dans la jambe, vous réveille la nuit ou dure plus de six semaines.',
        en: 'If the pain runs down your leg, wakes you at night or lasts more than six weeks.',
      },
    },
    buttons: [
      {
        title: { fr: 'Trouver un kinésithérapeute', en: 'Find a physiotherapist' },
        screenName: 'KivoMap',
        specialty: 'Kinésithérapeute',
      },
    ],
  },
]

const lessonsOf = (pen: Pen, { lessons = [] }: Article) =>
  lessons.map(({ id, title, seconds, still }): PreventionArticleVideoLessonRecord => ({
    __typename: 'PreventionArticleVideoLessonRecord',
    id,
    title: pen.say(title),
    video: pen.video(id, seconds, still),
    ...pen.subtitles(id, ['fr', 'en']),
  }))

export const videoLessons = (pen: Pen) => written.flatMap((article) => lessonsOf(pen, article))

function blocksOf(pen: Pen, article: Article) {
  const { id, advice, buttons = [] } = article
  const lessons = lessonsOf(pen, article)
  const blocks: ArticleBlock[] = []
  if (lessons.length)
    blocks.push({ __typename: 'PreventionArticleVideoLessonListRecord', id: `${id}-lessons`, lessons })
  if (advice)
    blocks.push({
      __typename: 'FoldablePreventionArticleAdviceRecord',
      id: `${id}-advice`,
      title: pen.say(advice.title),
      content: pen.rich(advice.body),
    })
  for (const { title, screenName, specialty } of buttons)
    blocks.push({
      __typename: 'PreventionArticleCtaRecord',
      id: `${id}-${screenName}`,
      buttonTitle: pen.say(title),
      screenName,
      healthProfessionalSpecialty: specialty ?? null,
    })
  return blocks
}

export const articles = (pen: Pen) =>
  written.map((article) => {
    const blocks = blocksOf(pen, article)
    const text = pen.rich(article.body)
    text.value.document.children.push(...blocks.map(({ id }) => ({ type: 'block' as const, item: id })))
    return {
      __typename: 'PreventionArticleRecord',
      id: article.id,
      title: pen.say(article.title),
      space: article.space,
      filterTags: pen.filterTags(article.tag),
      coverPicture: pen.picture(article.picture),
      author: article.isSigned
        ? {
            id: 'author-1',
            name: 'Odile Varenne',
            specialty: pen.say({ fr: 'Médecin du sommeil', en: 'Sleep doctor' }),
            avatar: pen.picture('odile-varenne', 288, 288),
          }
        : null,
      content: { ...text, blocks },
      trackingName: article.title.en,
      ...(article.coverageCategory && { coverageCategory: article.coverageCategory }),
    } satisfies PreventionArticleRecord
  })
