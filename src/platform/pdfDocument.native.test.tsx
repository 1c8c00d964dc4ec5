/*
 * Renders the viewer with a document that is itself the address, and checks that its file is
 * named, kept out of the cache and removed after the viewer has gone.
 */
import { render } from '@testing-library/react-native';
import files from 'react-native-blob-util';
import Pdf from 'react-native-pdf';
import { PdfDocument } from './pdfDocument.native';

jest.mock('react-native-pdf', () => jest.fn(() => null));
jest.mock('react-native-blob-util', () => ({
  fs: { dirs: { CacheDir: '/cache' }, unlink: jest.fn(async () => {}) },
}));

it('leaves nothing on the device of a document that is the user’s own', () => {
  // The removal waits on a timer after unmounting, so runAllTimers has to bring it about.
  jest.useFakeTimers();
  const { unmount } = render(<PdfDocument uri="data:application/pdf;base64,JVBERi0=" onError={() => {}} />);
  const { source } = jest.mocked(Pdf).mock.lastCall![0] as { source: { cacheFileName: string } };
  expect(source).toMatchObject({ cache: false, cacheFileName: expect.any(String) });
  expect(files.fs.unlink).not.toHaveBeenCalled();
  unmount();
  jest.runAllTimers();
  expect(files.fs.unlink).toHaveBeenCalledWith(`/cache/${source.cacheFileName}`);
});
