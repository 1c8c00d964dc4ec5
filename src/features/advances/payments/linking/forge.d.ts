// The parts of it that are needed: all of it is three times as large.
declare module 'node-forge/lib/forge' {
  const forge: typeof import('node-forge');
  export default forge;
}
