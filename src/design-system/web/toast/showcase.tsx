import { Example } from '../../showcase/Example'
import { Button } from '../buttons/Button'
import { Toast } from './Toast'
import { ToastContainer } from './ToastContainer'
import { showToast, type ToastOptions } from './toasts'

const retry = { label: 'Try again' }

const requests: Record<string, ToastOptions> = {
  'At the bottom': { variant: 'positive', message: 'Address saved' },
  'At the top': { variant: 'negative', message: 'The two codes differ', position: 'top' },
  'Until it is hidden': {
    id: 'offline',
    variant: 'negative',
    message: 'You’re offline',
    action: retry,
    duration: null,
  },
}

export default function WebToastShowcase() {
  return (
    <>
      <Example title="Variants">
        <Toast variant="positive" message="Address saved" />
        <Toast variant="informative" message="Number copied" />
        <Toast variant="loading" message="Sending…" />
        <Toast
          variant="negative"
          message="Your photo hasn’t been sent. It’s saved in this page."
          action={retry}
        />
      </Example>
      <Example title="showToast" row>
        {Object.entries(requests).map(([label, request]) => (
          <Button key={label} size="sm" variant="secondary" onClick={() => showToast(request)}>
            {label}
          </Button>
        ))}
        <ToastContainer />
      </Example>
    </>
  )
}
