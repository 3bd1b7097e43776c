import { BaseText, Box, HStack, Icon, type GradientName, type IconProps } from '@/design-system'

interface Props {
  icon: IconProps['visual']
  iconColor: GradientName
  title: string
  subtitle: string
}

/** One thing that the challenge brings. */
export const SplashSection = ({ icon, iconColor, title, subtitle }: Props) => (
  <HStack gap="$px12" sx={{ alignItems: 'center' }}>
    <Box sx={{ width: 40, height: 40, alignItems: 'center', justifyContent: 'center' }}>
      <Icon visual={icon} size="size24" variant={iconColor} />
    </Box>
    <Box sx={{ flex: 1 }}>
      <BaseText size="size16" weight="medium" color="grey800">
        {title}
      </BaseText>
      <BaseText size="size14" color="grey700">
        {subtitle}
      </BaseText>
    </Box>
  </HStack>
)
