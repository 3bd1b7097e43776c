import { Box, Loader } from '@/design-system'

/** Lies over what is being changed, which can't be pressed meanwhile. */
export const Veil = () => (
  <Box
    sx={{
      position: 'absolute',
      top: 0,
      right: 0,
      bottom: 0,
      left: 0,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: 'rgba(255, 255, 255, 0.8)',
    }}
  >
    <Loader size="md" color="brand" />
  </Box>
)
