import { Image } from 'react-native'
import { Box } from '../box/Box'
import { HStack } from '../box/stacks'
import { Icon, type IconProps } from '../icon/Icon'
import { colors } from '../tokens/colors'
import { baseNumber } from '../tokens/sizes'
import { BaseText } from '../typography/BaseText'
import { Card, type CardProps } from './Card'

export const canThumbnail = (url?: string | null) => /\.(jpe?g|png|bmp|gif)$/i.test(url ?? '')

export interface DocumentUploadProps extends Pick<CardProps, 'onPress' | 'disabled' | 'style' | 'testID'> {
  title: string
  subtitle?: string
  /** The address or path of the chosen file. */
  imageURL?: string | null
  icon?: IconProps['visual']
}

const square = { width: 10 * baseNumber, height: 10 * baseNumber }
const thumbnail = { ...square, borderRadius: 16, borderWidth: 1, borderColor: colors.grey200 }

export function DocumentUpload({ title, subtitle, imageURL, icon, ...card }: DocumentUploadProps) {
  return (
    <Card {...card}>
      <HStack gap="$px16" sx={{ alignItems: 'center' }}>
        <Box aria-hidden sx={{ ...square, alignItems: 'center', justifyContent: 'center' }}>
          {imageURL && canThumbnail(imageURL) ? (
            <Image source={{ uri: imageURL }} style={thumbnail} />
          ) : (
            <Icon visual={icon ?? (imageURL ? 'Document' : 'Plus')} size="size32" variant="blue-to-pink" />
          )}
        </Box>
        <Box sx={{ flex: 1 }}>
          <BaseText weight="medium">{title}</BaseText>
          {subtitle ? (
            <BaseText size="size14" color={imageURL ? 'action' : 'grey700'}>
              {subtitle}
            </BaseText>
          ) : null}
        </Box>
      </HStack>
    </Card>
  )
}
