/*
 * Edits which backend the app uses and with which token, as a form that is sent off as a whole.
 * The stored values are copied into the form, each field merges its change into that copy, and the
 * footer's button dispatches it with setPawgateAppConfiguration. The switch for American users and
 * the two chat buttons are not part of the form and dispatch at once. Whether the subdomain can be
 * edited depends on the admin's job role.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { buildStartChatFlowPostback } from '@/features/assistant/chat/postbacks';
import { clearTodaysChatMessages } from '@/features/assistant/chat/state/actions';
import { sendMessageAndSwitchTab } from '@/features/assistant/discover/discoverSlice';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { apiAuthTokenSelector, selectBaseURL } from '@/state/shared/selectors';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { Toggler } from '@/ui/choices/Toggler';
import { InputField } from '@/ui/fields/InputField';
import { PickerField } from '@/ui/fields/PickerField';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles } from '@/ui/tokens/colors';
import { useOnOpen } from '@/utils/hooks';
import { getTestingUsers, setPawGateUSUserOverride, setPawgateAppConfiguration } from '../../pawGateActions';
import {
  selectAdminJobRole,
  selectAdminUserEmail,
  selectIsLoadingPersona,
  selectLocalServerSubdomain,
  selectPawGateUSUserOverride,
} from '../../pawGateSlice';
import { AdminJobRole } from '../adminJobRoles';
import { MenuCard, MenuPage } from '../MenuPage';
import { pawGateCopy as copy } from '../pawGateCopy';

/**
 * Typed as unknown[] so that includes accepts whatever the selector gives. While the role is
 * missing the answer is false, and the field for the subdomain stays hidden.
 */
const haveLocalServers: unknown[] = [AdminJobRole.ENGINEER, AdminJobRole.SUPER_ADMIN];

/** Points the app at another backend, or signs it in with the token of a session. */
export default function AppConfigurationScreen() {
  const dispatch = useAppDispatch();
  const isLoading = useAppSelector(selectIsLoadingPersona);
  const isAmerican = useAppSelector(selectPawGateUSUserOverride);
  const adminEmail = useAppSelector(selectAdminUserEmail);
  const jobRole = useAppSelector(selectAdminJobRole);
  const hasLocalServer = haveLocalServers.includes(jobRole);
  // Read anew on each render, unlike the form, so that the comparison below is with what the state
  // holds now.
  const stored = {
    baseURL: useAppSelector(selectBaseURL),
    apiAuthToken: useAppSelector(apiAuthTokenSelector) ?? '',
    localServerSubdomain: useAppSelector(selectLocalServerSubdomain),
  };
  // What stands before the @ of the email, offered as a subdomain. With no email it is empty, and
  // no local server is suggested.
  const [nameOfAdmin = ''] = adminEmail.split('@');
  // State without a setter: the starting values stay those of the first render, whatever the store
  // does later. A stored subdomain wins over the admin's name. If the name is filled in, the form
  // differs from the state from the start, so it can be saved without an edit.
  const [first] = useState({ ...stored, localServerSubdomain: stored.localServerSubdomain || nameOfAdmin });
  const [form, setForm] = useState(first);
  // Merges into the latest form and not the one of this render, so two changes in quick succession
  // don't undo each other.
  const change = (changed: Partial<typeof form>) => setForm(current => ({ ...current, ...changed }));
  // The menu asks, too, but quick links pass it by. Their job comes with the admin's people.
  useOnOpen(() => {
    if (adminEmail && !jobRole) dispatch(getTestingUsers.request({ email: adminEmail }));
  });
  // Lets focus call the field's own handleClear, so that a new token goes into an empty field and
  // not next to the old one.
  const tokenField = useRef<ComponentRef<typeof InputField>>(null);

  const { localServerSubdomain: subdomain } = form;
  // An empty subdomain stays empty here instead of becoming an address without a name, and
  // filter(Boolean) then drops it. So the picker offers two servers without a subdomain and three
  // with one.
  const localServer = subdomain && copy.LOCAL_SERVER_URL(subdomain);
  const servers = [copy.STAGING_SERVER_URL, copy.STAGING_TWO_SERVER_URL, localServer].filter(Boolean);
  // Compares values and doesn't count edits: typing something and then restoring the stored value
  // disables the button again. A field added to the form needs its line here, or a change to it
  // alone couldn't be saved.
  const isUnchanged =
    form.baseURL === stored.baseURL &&
    form.apiAuthToken === stored.apiAuthToken &&
    subdomain === stored.localServerSubdomain;

  const skipChatFlow = () =>
    dispatch(
      sendMessageAndSwitchTab({
        text: 'Oh please give me that input field',
        postback: buildStartChatFlowPostback('pawgate_skip_chat_flow'),
      }),
    );
  // Both text fields start from a defaultValue and hand their text to the form trimmed, so " sam "
  // arrives as "sam".
  return (
    <MenuPage
      title={copy.APP_CONFIGURATION}
      footer={
        <Button
          label={copy.APP_CONFIG_SAVE}
          isLoading={isLoading}
          disabled={isUnchanged}
          onPress={() => dispatch(setPawgateAppConfiguration(form))}
        />
      }
    >
      <MenuCard>
        <PickerField
          label={copy.SERVER_URL_LABEL}
          items={servers.map(server => ({ label: server, value: server }))}
          value={form.baseURL}
          onValueChange={baseURL => change({ baseURL })}
        />
        {hasLocalServer && (
          <>
            <InputField
              label={copy.LOCAL_SERVER_SUBDOMAIN_LABEL}
              placeholder={copy.LOCAL_SERVER_SUBDOMAIN_PLACEHOLDER}
              defaultValue={subdomain}
              autoCorrect={false}
              onChangeText={text => change({ localServerSubdomain: text.trim() })}
            />
            <Text size={TextSize.FOOTNOTE} color={colorRoles.content.secondary}>
              {copy.LOCAL_SERVER_SUBDOMAIN_HELPER_TEXT(localServer)}
            </Text>
          </>
        )}
        <InputField
          ref={tokenField}
          label={copy.API_TOKEN_LABEL}
          placeholder={copy.API_TOKEN_PLACEHOLDER}
          defaultValue={first.apiAuthToken}
          secureTextEntry
          autoCorrect={false}
          // Nobody adds to the end of a token.
          onFocus={() => tokenField.current?.handleClear()}
          // Copied with a blank, it would be nobody's, and the one that is there lost.
          onChangeText={text => change({ apiAuthToken: text.trim() })}
        />
        <Toggler
          label={copy.US_USER_OVERRIDE}
          value={isAmerican}
          onValueChange={isOn => dispatch(setPawGateUSUserOverride(isOn))}
        />
        <SecondaryButton
          label={copy.CLEAR_TODAY_MESSAGES}
          onPress={() => dispatch(clearTodaysChatMessages())}
        />
        <SecondaryButton label={copy.JUMP_TO_CHAT} onPress={skipChatFlow} />
      </MenuCard>
    </MenuPage>
  );
}
