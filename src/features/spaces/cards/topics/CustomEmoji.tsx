import { Emoji, type EmojiProps } from '@/design-system'
import { edgeOf } from '@/design-system/pictures/lookUp'
import { Image } from '@/platform/Image'
import { isCustomTopic, type CustomTopicVisual } from './topics'

/** Files of the bundle: a browser fetches each one when it is first shown. */
const CustomTopics: Record<CustomTopicVisual, number> = {
  TopicBaby: require('./topic-baby.svg'),
  TopicDiet: require('./topic-diet.svg'),
  TopicFemaleHealth: require('./topic-female-health.svg'),
  TopicPain: require('./topic-pain.svg'),
  TopicRelationship: require('./topic-relationship.svg'),
  TopicSex: require('./topic-sex.svg'),
  TopicSkin: require('./topic-skin.svg'),
  TopicSleep: require('./topic-sleep.svg'),
  TopicSport: require('./topic-sport.svg'),
  TopicStress: require('./topic-stress.svg'),
  TopicWork: require('./topic-work.svg'),
  TopicBackpain: require('./topic-backpain.svg'),
}

interface Props {
  /** A topic of ours, or any visual that `Emoji` knows. */
  visual: string
  size?: EmojiProps['size']
}

export function CustomEmoji({ visual, size = 'size24' }: Props) {
  if (!isCustomTopic(visual)) return <Emoji visual={visual} size={size} />
  const edge = edgeOf(size)
  return <Image source={CustomTopics[visual]} contentFit="contain" style={{ width: edge, height: edge }} />
}
