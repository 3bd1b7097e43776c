import { Image } from 'react-native'
import { colors } from '@/design-system'
import { appIcons, type AppIconName } from './appIcons'

/** An icon as it stands on a home screen. */
export const AppIconPicture = ({ name, size }: { name: AppIconName; size: number }) => (
  <Image
    aria-hidden
    source={appIcons[name]}
    style={{
      width: size,
      height: size,
      borderRadius: size / 4,
      borderWidth: 1,
      borderColor: colors.grey200,
    }}
  />
)
