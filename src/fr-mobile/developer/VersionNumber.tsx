import { Text } from '@/design-system'
import { device } from '@/platform/device'

export const VersionNumber = () => (
  <Text size="size12" color="grey700" textAlign="center">
    {`Version ${device.appVersion} (${device.buildNumber})`}
  </Text>
)
