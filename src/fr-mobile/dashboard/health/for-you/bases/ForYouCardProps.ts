import type { ForYouItem } from '@/api-sdk/fr/forYou'
import type { CardProps } from '@/design-system'

export interface ForYouCardProps extends Pick<CardProps, 'shadow'> {
  item: ForYouItem
}
