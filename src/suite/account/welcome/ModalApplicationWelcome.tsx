/*
 * Leads a person through the welcome one step at a time, with the current step held as local
 * state. The profile step only keeps its edit; the privacy step then sends it together with the
 * privacy choices in a single `fetchUserUpdate`. Consents are sent by the steps themselves, which
 * call back when it's time to go on. The modal closes at the last step, or earlier if the session
 * ends or another window has finished the welcome.
 */
import { Fragment, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { useAction } from '@/components/helpers/useAction';
import { NavBarForModals } from '@/components/nav-bars/NavBarForPages';
import { useScreen } from '@/navigation/useScreen';
import { onSavedElsewhere } from '@/platform/storage';
import { getStorageKey } from '@/store/persistence';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { getIsSignedIn } from '@/suite/people/selectors';
import type { User } from '@/suite/people/types';
import type { Edit } from '@/utils/changes';
import { getPrivacyValues, PrivacyFields } from '../profile/PrivacyFields';
import { ProfileAbout, ProfilePhoneNumber, ProfilePhotoAndName, useProfileForm } from '../profile/ProfileFields';
import { fetchSettingsGet, fetchUserUpdate } from '../requests';
import { WelcomeForm } from './WelcomeBody';
import { StepDone, StepPrivacy, StepTerms, StepWelcome } from './WelcomeSteps';
import { getWelcomeStep, type WelcomeStep } from './welcome';

interface Props {
  /**
   * Handed to `close` when the welcome is finished, here or in another window, but not when the
   * session is lost.
   */
  pageCloseCallback?: () => void;
  /** Where the person begins. */
  step: WelcomeStep;
  userLoggedIn: User;
}

export default function ModalApplicationWelcome({ pageCloseCallback, step: firstStep, userLoggedIn }: Props) {
  const intl = useIntl();
  const dispatch = useAppDispatch();
  const { close } = useScreen();
  const isSignedIn = useAppSelector(getIsSignedIn);
  const [step, setStep] = useState(firstStep);
  const profile = useProfileForm(userLoggedIn);
  const [profileEdit, setProfileEdit] = useState<Edit<User>>();
  const [privacy, setPrivacy] = useState(() => getPrivacyValues(userLoggedIn));

  // Without a session no step can be finished, and nothing else leads out.
  useEffect(() => {
    if (!isSignedIn) close();
  }, [close, isSignedIn]);

  // The mail's link opens another window, and whoever was welcomed there isn't asked for the same here.
  const goOnIfDone = useEffectEvent(async () => {
    const settings = await dispatch(fetchSettingsGet()).catch(() => undefined);
    // A failed fetch gives undefined and leaves the welcome open. The last step is exempt because
    // nothing is owed by then, so any settings saved elsewhere would close it before it has been
    // read.
    if (settings && !getWelcomeStep(settings) && step !== 'STEP_6_DONE') await close(pageCloseCallback);
  });
  // Subscribes once for the life of the modal; as an effect event, the handler still sees the
  // current `step`.
  useEffect(() => onSavedElsewhere(getStorageKey('settingsReducers'), goOnIfDone), []);

  const saving = useAction(async () => {
    // `before` takes the stored privacy values, so a choice that was left alone is equal on both
    // sides of the edit.
    const edit = {
      after: { ...profileEdit?.after, ...privacy },
      before: { ...profileEdit?.before, ...getPrivacyValues(userLoggedIn) },
      record: userLoggedIn,
    };
    await dispatch(fetchUserUpdate({ edit, userRef: userLoggedIn.id }));
    // Not reached if the update rejects: the person stays at the privacy step with their choices
    // kept.
    setStep('STEP_5_TERMS');
  });

  const label = intl.formatMessage({ defaultMessage: 'Continue' });
  // Steps without an entry get an empty bar, since `WelcomePicture` shows their title in the body.
  const titles: { [Step in WelcomeStep]?: string } = {
    STEP_3_PROFILE: intl.formatMessage({
      id: 'suite-page-account-main-profile-description',
      defaultMessage: 'Name, Phone Number, About',
    }),
    STEP_4_PRIVACY_VISIBILITY: intl.formatMessage({
      id: 'suite-page-account-privacy-title',
      defaultMessage: 'Privacy',
    }),
  };
  const steps: Record<WelcomeStep, ReactNode> = {
    STEP_1_WELCOME: <StepWelcome onContinue={() => setStep('STEP_2_PRIVACY')} />,
    STEP_2_PRIVACY: <StepPrivacy onContinue={() => setStep('STEP_3_PROFILE')} />,
    STEP_3_PROFILE: (
      <WelcomeForm
        button={{
          isDisabled: !profile.form.canSubmit,
          isLoading: profile.form.isBusy,
          label,
          onTap: () =>
            profile.form.submit((_, edit) => {
              setProfileEdit(edit);
              setStep('STEP_4_PRIVACY_VISIBILITY');
            }),
        }}
      >
        <ProfilePhotoAndName contentIsInverted profile={profile} />
        <ProfilePhoneNumber contentIsInverted profile={profile} />
        <ProfileAbout contentIsInverted profile={profile} />
      </WelcomeForm>
    ),
    STEP_4_PRIVACY_VISIBILITY: (
      <WelcomeForm button={{ isLoading: saving.isRunning, label, onTap: saving.run }}>
        <PrivacyFields
          contentIsInverted
          onChange={(change) => setPrivacy((values) => ({ ...values, ...change }))}
          values={privacy}
        />
      </WelcomeForm>
    ),
    STEP_5_TERMS: <StepTerms onContinue={() => setStep('STEP_6_DONE')} />,
    STEP_6_DONE: <StepDone onDone={() => close(pageCloseCallback)} />,
  };
  // The key mounts each step anew. The profile and privacy steps are both a `WelcomeForm`, so
  // without it React would keep one instance for the two, and `noteNewView`, which runs on mount,
  // would miss the change.
  return (
    <>
      <NavBarForModals titleText={titles[step] ?? ''} />
      <Fragment key={step}>{steps[step]}</Fragment>
    </>
  );
}
