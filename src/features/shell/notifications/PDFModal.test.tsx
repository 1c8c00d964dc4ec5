import { fireEvent, screen } from '@testing-library/react-native';
import { openApp } from '@/app/testing/openApp';

it('says when a document does not load, and still closes', async () => {
  const app = await openApp({ signedInAs: 'saver', at: 'SecurityScreen' });
  await app.open('PDFModal', { uri: 'https://fenu.test/agreement.pdf' });
  const document = screen.getByTestId('pdf-document');
  expect(document.props.uri).toBe('https://fenu.test/agreement.pdf');
  fireEvent(document, 'error', new Error('gone'));
  expect(screen.getByText('Unable to load PDF')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Close'));
  await app.wait(500);
  expect(app.route()?.name).toBe('SecurityScreen');
});
