import type { ContentFilterTag } from '@/api-sdk/content/values'

/** The topics that have a picture of their own. */
export const CUSTOM_TOPIC_VISUALS = [
  'TopicBaby',
  'TopicDiet',
  'TopicFemaleHealth',
  'TopicPain',
  'TopicRelationship',
  'TopicSex',
  'TopicSkin',
  'TopicSleep',
  'TopicSport',
  'TopicStress',
  'TopicWork',
  'TopicBackpain',
] as const
export type CustomTopicVisual = (typeof CUSTOM_TOPIC_VISUALS)[number]

export const isCustomTopic = (visual: string): visual is CustomTopicVisual =>
  (CUSTOM_TOPIC_VISUALS as readonly string[]).includes(visual)

const withoutHyphens = (slug: string) => slug.replaceAll('-', '')

/** The picture of the first tag that has one: "female-health" is "TopicFemaleHealth". */
export const topicOfTags = (tags: readonly Pick<ContentFilterTag, 'slug'>[]) =>
  tags
    .map(({ slug }) =>
      CUSTOM_TOPIC_VISUALS.find((visual) => visual.toLowerCase() === `topic${withoutHyphens(slug)}`),
    )
    .find(Boolean)
