import { Box, Loader } from '@/design-system'
import { useUpload, type Upload } from '../recording/sendRecording'

/** Sends one recorded answer, and stays for as long as the next step depends on the server. */
export function SendingPage<Answer>(upload: Upload<Answer>) {
  useUpload(upload)
  return (
    <Box sx={{ flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'action' }}>
      <Loader size="xl" color="white" />
    </Box>
  )
}
