import { Button } from 'react-native'
import { useT } from '../typed'

export function CrashScreen({ onRetry }: { onRetry(): void }) {
  const t = useT()
  return <Button title={t('app:cta.retry')} onPress={onRetry} />
}
