/*
 * Tests the code entry by itself, and then the two-factor flow in an opened app with a test
 * backend. The first group renders PasscodeEntry alone and fires focus and text events by hand, so
 * that it can choose their order. The second forces a challenge on a user request and reads the
 * codes from the text messages in the backend's outbox. The table at the end follows the way from
 * SecurityScreen to the phone number screen, with the feature on and off.
 */
import { configurationChanges } from '@backend/shell/environment';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { openApp, type TestApp } from '@/app/testing/openApp';
import { getUserData } from '@/features/profile/user/userSlice';
import { PASSCODE_STATE_DELAY, PasscodeEntry } from './PasscodeEntry';

const cell = (index: number) => screen.getByTestId(`wrap-${index}`);
/**
 * Gives the four cells as one string with _ for an empty one, so 1 and 2 in the first two cells
 * read as 12__.
 */
const shown = () => [0, 1, 2, 3].map(index => cell(index).props.value || '_').join('');
const touch = (index: number) => fireEvent(cell(index), 'focus');
const type = (code: string) =>
  [...code].forEach((digit, index) => {
    // Reports the focus that the digit before it asked for. PasscodeEntry knows it as brought by
    // typing, and so clears nothing.
    touch(index);
    fireEvent.changeText(cell(index), digit);
  });

describe('the code, digit by digit', () => {
  const onChange = jest.fn();
  const open = () => {
    const onComplete = jest.fn();
    render(<PasscodeEntry digits={4} onComplete={onComplete} onChange={onChange} />);
    return onComplete;
  };

  it('loses no digit of a typist who is faster than the focus', () => {
    const onComplete = open();
    fireEvent.changeText(cell(0), '1');
    // Cell 0 still has the focus when the second digit comes. With one character to a cell, 1 is
    // stored in cell 0 again and 2 moves on to cell 1.
    fireEvent.changeText(cell(0), '12');
    // Typing has marked cells 1 and 2 as reached, so their late focus events aren't taken for a
    // finger. Otherwise the touch on cell 1 would erase the 2.
    touch(1); // told of only now
    touch(2);
    expect(shown()).toBe('12__');

    // The 3 stays in cell 2 and the 4 moves on to cell 3. Only that last store leaves every cell
    // filled, so the code is reported once.
    fireEvent.changeText(cell(2), '34');
    expect(onComplete.mock.calls).toEqual([['1234']]);
  });

  it('can be pasted, blanks and all', () => {
    const onComplete = open();
    // The text is reduced to 1234 before it is spread over the cells, so the leading blank doesn't
    // use up cell 0.
    fireEvent.changeText(cell(0), ' 12 34');
    expect(onComplete.mock.calls).toEqual([['1234']]);
  });

  it('is entered again from the cell that is touched', () => {
    open();
    type('1234');
    // The mark that typing left on cell 1 was used up when its focus was first reported. This
    // focus therefore counts as a finger: cells 1 to 3 are emptied, and onChange hears of the 1
    // that remains.
    touch(1);
    expect(shown()).toBe('1___');
    expect(onChange).toHaveBeenLastCalledWith('1');
    // The mock taken from the first input also counts calls on the others: the one call expected
    // below is for cell 2. Clearing it drops the calls made on mount and while typing.
    const { focus } = screen.UNSAFE_getAllByType(TextInput)[0]!.instance;
    focus.mockClear();
    fireEvent.changeText(cell(1), 'x');
    expect(shown()).toBe('1___');
    // A slip of the finger leaves no hole in the code.
    expect(focus).not.toHaveBeenCalled();
    fireEvent.changeText(cell(1), '2');
    expect(focus).toHaveBeenCalledTimes(1);
  });
});

describe('a call that needs a code', () => {
  async function challenged() {
    const app = await openApp({ signedInAs: 'saver' });
    // Limited to one answer, so that the user request can succeed once the right code has been
    // given.
    app.backend.force('api/v1/users/me', 'challenge', { times: 1 });
    app.dispatch(getUserData.request());
    await app.wait(1000);
    expect(app.route()?.name).toBe('TwoFAEnterCodeScreen');
    return app;
  }
  const texts = ({ backend }: TestApp) => backend.outbox.filter(({ kind }) => kind === 'sms');

  it('refuses a wrong code for a moment, and goes on with the right one', async () => {
    const app = await challenged();
    expect(screen.getByText(/\*{10}0101 to verify your identity$/)).toBeOnTheScreen();

    type('000');
    fireEvent.changeText(cell(3), '0');
    await app.wait(500);
    // By now the refusal has arrived, but the time for which it is shown isn't over, so the wrong
    // digits still stand. After a further PASSCODE_STATE_DELAY the state is back to NONE and the
    // entry has emptied itself.
    expect(app.state().shared.requests['2fa_code']).toBe('failure');
    expect(shown()).toBe('0000');
    await app.wait(PASSCODE_STATE_DELAY);
    expect(shown()).toBe('____');

    type(texts(app).at(-1)!.code!);
    await app.wait(1000);
    expect(app.route()?.name).not.toBe('TwoFAEnterCodeScreen');
    expect(app.state().user.userData.firstName).not.toBe('');
  });

  it('keeps a code that was typed without a connection until there is one', async () => {
    const app = await challenged();
    act(() => app.device.goOffline());
    type(texts(app).at(-1)!.code!);
    await app.wait(3000);
    expect(app.route()?.name).toBe('TwoFAEnterCodeScreen');
    act(() => app.device.goOnline());
    await app.wait(1000);
    expect(app.route()?.name).toBe('ChatScreen');
    // Still the first message: the code that waited was the one used, and no other was sent.
    expect(texts(app)).toHaveLength(1);
  });

  it('sends the code again once it has been confirmed, and says when that fails', async () => {
    const app = await challenged();
    // The label with the emoji is the code screen's button, which opens the drawer. The one
    // without it, pressed below, is the drawer's own.
    await app.press('Resend code 👋');
    await app.wait(500);
    app.backend.force('api/v1/checkpoints', 'error', { times: 1 });
    await app.press('Resend code');
    expect(app.state().toasts).toMatchObject([{ type: 'error', text: "That didn't work... try again" }]);
    // A failed resend leaves the drawer open, so the same button can be pressed again.
    expect(app.route()?.name).toBe('ResendConfirmationDrawer');
    expect(texts(app)).toHaveLength(1);

    await app.press('Resend code');
    await app.wait(1000);
    expect(app.route()?.name).toBe('TwoFAEnterCodeScreen');
    expect(texts(app)).toHaveLength(2);
    expect(texts(app)[1]!.code).toBe(texts(app)[0]!.code);
  });
});

// Each row holds a word for the test's title, the flag, the label to press, and the params
// expected on top of the two that both ways share.
it.each([
  ['on', true, 'Change', { isChangingNumber: true }],
  ['off', false, 'Turn on ✅', {}],
])('leads to the number from security that is %s, and back', async (_, isOn, button, params) => {
  const access = { can_be_seen: true, can_be_used: true, being_used: isOn };
  const app = await openApp({
    signedInAs: 'saver',
    at: 'SecurityScreen',
    given: backend =>
      Object.assign(configurationChanges(backend), {
        feature_access_data: { two_factor_authentication_sms_otp: access },
      }),
  });
  expect(Boolean(screen.queryByText('(202) 555-0101'))).toBe(isOn);
  await app.press(button);
  expect(app.route()).toMatchObject({ name: 'VerifyPhoneNumberScreen' });
  expect(app.route()!.params).toEqual({
    transitionDirection: 'horizontal',
    onSuccessGoToRoute: 'SecurityScreen',
    ...params,
  });
});
