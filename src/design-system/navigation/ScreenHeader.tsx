import type { ReactNode } from 'react'
import { Box } from '../box/Box'
import type { Sx } from '../box/sx'
import { HStack } from '../box/stacks'
import { IconButton } from '../buttons/IconButton'
import { Tag } from '../feedback/Tag'
import { Icon, type IconProps } from '../icon/Icon'
import { Emoji } from '../pictures/Emoji'
import { useT } from '../texts/useT'
import { statusBarHeight } from '../tokens/metrics'
import { baseNumber, sizes } from '../tokens/sizes'
import { BaseText } from '../typography/BaseText'

export interface ScreenHeaderProps {
  topMargin?: number
  navIconLeft?: IconProps['visual']
  onPressNavLeft?: () => void
  navIconLeftVariant?: IconProps['variant']
  navIconLeftSize?: IconProps['size']
  navIconRight?: IconProps['visual']
  onPressNavRight?: () => void
  navIconRightVariant?: IconProps['variant']
  emoji?: string
  customVisual?: ReactNode
  title?: string
  titleActionIcon?: IconProps['visual']
  onPressTitleAction?: () => void
  /** For screen readers. The title, unless given. */
  titleActionLabel?: string
  subtitle1?: string
  subtitle2?: string
  tags?: string[]
}

const band: Sx = { height: 10 * baseNumber, alignItems: 'center' }

export function ScreenHeader(props: ScreenHeaderProps) {
  const { topMargin, navIconLeft, emoji, customVisual, title, titleActionIcon, tags = [] } = props
  const t = useT()
  const close = t('ondrel:BackButton.close')
  const subtitles = [props.subtitle1, props.subtitle2].filter(Boolean)
  return (
    <Box sx={{ paddingHorizontal: '$px16', paddingTop: topMargin || statusBarHeight + 3 * baseNumber }}>
      <HStack sx={band}>
        <Icon
          visual={navIconLeft}
          size={props.navIconLeftSize ?? 'size32'}
          variant={props.navIconLeftVariant}
          aria-label={navIconLeft?.startsWith('Close') ? close : t('ondrel:BackButton.goBack')}
          onPress={props.onPressNavLeft}
        />
        <Icon
          visual={props.navIconRight}
          size="size32"
          variant={props.navIconRightVariant}
          aria-label={close}
          onPress={props.onPressNavRight}
          sx={{ marginLeft: 'auto' }}
        />
      </HStack>
      {emoji ? (
        <HStack sx={band}>
          <Emoji visual={emoji} size="size40" />
        </HStack>
      ) : null}
      {customVisual ? <HStack sx={band}>{customVisual}</HStack> : null}
      <HStack gap="$px8" sx={{ alignItems: 'center', justifyContent: 'space-between' }}>
        {title ? (
          <BaseText
            role="heading"
            aria-level={1}
            weight="medium"
            sx={{ ...sizes.mobileTitle.md, flexShrink: 1 }}
          >
            {title}
          </BaseText>
        ) : null}
        {titleActionIcon ? (
          <IconButton
            visual={titleActionIcon}
            accessibilityLabel={props.titleActionLabel ?? title ?? titleActionIcon}
            onPress={props.onPressTitleAction}
          />
        ) : null}
      </HStack>
      {subtitles.length > 0 && (
        <Box sx={{ marginBottom: '$px12' }}>
          {subtitles.map((subtitle, index) => (
            <BaseText key={index} size="size14" color="grey600">
              {subtitle}
            </BaseText>
          ))}
        </Box>
      )}
      <HStack sx={{ flexWrap: 'wrap', alignItems: 'flex-start' }}>
        {tags.map((tag, index) => (
          <Tag key={index} style={{ marginRight: 5, marginBottom: 5 }}>
            {tag}
          </Tag>
        ))}
      </HStack>
    </Box>
  )
}
