import type { ArticleBlock } from '../../../src/api-sdk/content/articleSummary'
import type { PreventionArticleRecord } from '../../../src/api-sdk/content/prevention'
import type { Pen, Tag, Texts } from './write'

interface Article {
  id: string
  title: Texts
  body: Texts
  space: { id: string; slug: string }
  tag: Tag
  picture: string
  lessons?: { id: string; title: Texts; seconds: number }[]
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
      { id: 'l-1', title: { fr: 'La bonne heure', en: 'The right time' }, seconds: 62 },
      { id: 'l-2', title: { fr: 'Les écrans', en: 'Screens' }, seconds: 75 },
      { id: 'l-3', title: { fr: 'La sieste', en: 'Naps' }, seconds: 58 },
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
  },
]

export const articles = (pen: Pen) =>
  written.map(({ id, title, body, space, tag, picture, lessons }) => {
    const blocks: ArticleBlock[] = lessons
      ? [
          {
            __typename: 'PreventionArticleVideoLessonListRecord',
            id: `${id}-lessons`,
            lessons: lessons.map((lesson) => ({
              __typename: 'PreventionArticleVideoLessonRecord',
              id: lesson.id,
              title: pen.say(lesson.title),
              video: pen.video(lesson.id, lesson.seconds),
              ...pen.subtitles(lesson.id, ['fr', 'en']),
            })),
          },
        ]
      : []
    const text = pen.rich(body)
    const shown = blocks.map((block) => ({ type: 'block' as const, item: block.id }))
    text.value.document.children.push(...shown)
    return {
      __typename: 'PreventionArticleRecord',
      id,
      title: pen.say(title),
      space,
      filterTags: pen.filterTags(tag),
      coverPicture: pen.picture(picture),
      author: null,
      content: { ...text, blocks },
      trackingName: title.en,
    } satisfies PreventionArticleRecord
  })
