import { Box, type BoxProps } from '../box/Box'
import { Icon, type IconProps } from '../icon/Icon'
import { BaseText } from '../typography/BaseText'

export interface EmptyPlaceholderProps extends Pick<BoxProps, 'style' | 'testID' | 'children'> {
  icon: Pick<IconProps, 'visual' | 'variant'>
  title: string
  subtitle?: string
}

export function EmptyPlaceholder({ icon, title, subtitle, children, ...rest }: EmptyPlaceholderProps) {
  return (
    <Box
      {...rest}
      sx={{
        alignItems: 'center',
        justifyContent: 'center',
        paddingHorizontal: '$px16',
        paddingVertical: '$px24',
      }}
    >
      <Icon visual={icon.visual} size="size40" variant={icon.variant ?? 'grey400'} />
      <BaseText weight="medium" color="grey700" align="center" sx={{ marginTop: '$px8' }}>
        {title}
      </BaseText>
      {subtitle ? (
        <BaseText size="size14" color="grey700" align="center">
          {subtitle}
        </BaseText>
      ) : null}
      {children ? (
        <Box sx={{ marginTop: '$px16', alignSelf: 'stretch', alignItems: 'center' }}>{children}</Box>
      ) : null}
    </Box>
  )
}
