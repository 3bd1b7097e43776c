import { useState } from 'react'
import { Button, TextInput } from '@/design-system'
import { openLink } from '@/shared/common-mobile/deep-links/openLink'
import { StepPage } from '@/shared/common-mobile/screens/StepPage'

/** Opens a link of ours as one that comes from outside: it finds its way by the table of links. */
export default function OpenDeepLink() {
  const [link, setLink] = useState('')
  const [isRefused, setIsRefused] = useState(false)

  function change(typed: string) {
    setLink(typed)
    setIsRefused(false)
  }

  return (
    <StepPage navTitle="Open Deep Link" title="Open Deep Link" emoji="🔗">
      <TextInput
        label="Deep link"
        placeholder="https://kivo.example/app/dashboard#help"
        value={link}
        error={isRefused ? 'Nothing opens this link' : undefined}
        onChange={change}
        autoCapitalize="none"
        autoCorrect={false}
        clearButtonMode="while-editing"
      />
      <Button
        disabled={!link.trim()}
        onPress={async () => setIsRefused(!(await openLink(link.trim(), 'fr')))}
      >
        Open Link
      </Button>
    </StepPage>
  )
}
