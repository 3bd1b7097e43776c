import { Text } from '@/design-system'

export const ErrorLine = ({ children }: { children: string }) => (
  <Text role="alert" weight="bold" color="negative700">
    {children}
  </Text>
)
