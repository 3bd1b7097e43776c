import { pictureOf } from '../images/images'
import type { ForYouCardProps } from './ForYouCardProps'
import { RichCardBase2 } from './RichCardBase2'

/** The item names its picture. */
export const RichCard = ({ item, shadow }: ForYouCardProps) => (
  <RichCardBase2 item={item} shadow={shadow} backgroundImage={pictureOf(item.visual)} />
)
