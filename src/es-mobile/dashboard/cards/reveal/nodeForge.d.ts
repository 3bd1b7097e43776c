declare module 'node-forge/lib/forge' {
  export * from 'node-forge'
}
